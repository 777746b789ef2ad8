import { getPhoneAnswers, onPhoneAnswersChange } from './browser/phone-answers';

/** An entry of the menu that a long press on the application's icon opens. */
export interface QuickActionItem {
  id: string;
  title: string;
  icon?: string;
  params?: Record<string, string>;
}

let items: QuickActionItem[] = [];

export async function setQuickActions(next: QuickActionItem[]): Promise<void> {
  items = next;
}

/** The entry that the scripted phone was launched with. */
export function getLaunchQuickAction(): QuickActionItem | null {
  const { launchAction } = getPhoneAnswers();
  return launchAction ? { id: launchAction, title: launchAction } : null;
}

/** A launch action that is scripted while the application runs counts as chosen then. */
export function onQuickAction(listener: (action: QuickActionItem) => void): () => void {
  let last = getPhoneAnswers().launchAction;
  return onPhoneAnswersChange(({ launchAction }) => {
    const action = items.find(({ id }) => id === launchAction);
    if (action && launchAction !== last) listener(action);
    last = launchAction;
  });
}
