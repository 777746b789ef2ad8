import { onAccountChange } from '@/core/identity/account-change';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';

type Removal = {
  message: string;
  undo: () => void;
  /** Tells the server. */
  send: () => Promise<void>;
};

const waiting = new Set<() => Promise<void>>();

// What somebody removed has to leave under their own account.
onAccountChange({ before: () => Promise.all([...waiting].map((send) => send())) });

export const isUndoOffered = () => waiting.size > 0;

/** For a removal that has happened on screen only: takes it back, or sends it once the toast has closed. */
export function showUndoToast({ message, undo, send }: Removal) {
  const sendOnce = async () => {
    if (waiting.delete(sendOnce)) await send();
  };
  waiting.add(sendOnce);
  showToast({
    message,
    submitText: t('common:undo'),
    onSubmit() {
      if (waiting.delete(sendOnce)) undo();
    },
    onHide: () => void sendOnce(),
  });
}
