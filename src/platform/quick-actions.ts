import * as QuickActions from 'expo-quick-actions';

/** An entry of the menu that a long press on the application's icon opens. */
export interface QuickAction {
  id: string;
  title: string;
  icon?: string;
  params?: Record<string, string>;
}

/** Replaces the entries that were there before. */
export const setQuickActions = (items: QuickAction[]): Promise<void> => QuickActions.setItems(items);

/** The entry that launched the application. */
export function getLaunchQuickAction(): QuickAction | null {
  return (QuickActions.initial as QuickAction | undefined) ?? null;
}

/** Reports entries that are chosen while the application runs. */
export function onQuickAction(listener: (action: QuickAction) => void): () => void {
  const subscription = QuickActions.addListener((action) => listener(action as QuickAction));
  return () => subscription.remove();
}
