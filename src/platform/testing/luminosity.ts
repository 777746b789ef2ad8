import { phone } from './phone';

export const readLuminosity = (): number | null => phone.luminosity;
