import { onReset } from './phone';

const values = new Map<string, string>();
onReset(() => values.clear());

export const keyValueStore = {
  getString: (key: string): string | undefined => values.get(key),
  set: (key: string, text: string): void => void values.set(key, text),
  remove: (key: string): void => void values.delete(key),
  clearAll: (): void => values.clear(),
};
