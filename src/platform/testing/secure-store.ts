import { onReset } from './phone';

const items = new Map<string, string>();
onReset(() => items.clear());

export const getSecureItem = async (key: string): Promise<string | null> => items.get(key) ?? null;
export const setSecureItem = async (key: string, text: string): Promise<void> => void items.set(key, text);
export const deleteSecureItem = async (key: string): Promise<void> => void items.delete(key);
