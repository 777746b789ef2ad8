import type { QuickActionItem } from '../quick-actions';
import { phone } from './phone';

export type { QuickActionItem };

const listeners = new Set<(action: QuickActionItem) => void>();

export async function setQuickActions(items: QuickActionItem[]): Promise<void> {
  phone.quickActions = items;
}

export const getLaunchQuickAction = (): QuickActionItem | null => phone.launchAction;

export function onQuickAction(listener: (action: QuickActionItem) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The user chooses an entry while the application runs. */
export function chooseQuickAction(action: QuickActionItem): void {
  for (const listener of listeners) listener(action);
}
