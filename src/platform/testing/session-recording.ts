import { record } from './phone';

export const startSessionRecording = (): void => record('recording', 'start');
export const setSessionUserId = (id: string): void => record('recording', 'set_user_id', { id });
