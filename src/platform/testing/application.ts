import { phone } from './phone';

export const application = { name: 'Verdlet', version: '2.3.0', buildNumber: '230' };
export const getAndroidId = (): string | null => phone.androidId;
