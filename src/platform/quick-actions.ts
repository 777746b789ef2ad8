import * as QuickActions from 'expo-quick-actions';

/** An entry of the menu that a long press on the application's icon opens. */
export interface QuickActionItem {
  id: string;
  title: string;
  icon?: string;
  params?: Record<string, string>;
}

/** Replaces the entries that were there before. */
export const setQuickActions = (items: QuickActionItem[]): Promise<void> => QuickActions.setItems(items);

/** The entry that launched the application. */
export function getLaunchQuickAction(): QuickActionItem | null {
  return (QuickActions.initial as QuickActionItem | undefined) ?? null;
}

/** Reports entries that are chosen while the application runs. */
export function onQuickAction(listener: (action: QuickActionItem) => void): () => void {
  const subscription = QuickActions.addListener((action) => listener(action as QuickActionItem));
  return () => subscription.remove();
}
