import type { QuickAction } from '../quick-actions';
import { phone } from './phone';

export type { QuickAction };

const listeners = new Set<(action: QuickAction) => void>();

export async function setQuickActions(items: QuickAction[]): Promise<void> {
  phone.quickActions = items;
}

export const getLaunchQuickAction = (): QuickAction | null => phone.launchAction;

export function onQuickAction(listener: (action: QuickAction) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The user chooses an entry while the application runs. */
export function chooseQuickAction(action: QuickAction): void {
  for (const listener of listeners) listener(action);
}
