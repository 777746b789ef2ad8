import { dispatch } from '@/core/app-store';
import { t } from '@/core/translations';
import { showUndoToast } from '../undo-toast';
import { historyAPI } from './endpoints';
import type { SnapHistoryItem } from './schemas';
import { removeSnapHistoryItem, settleSnapHistoryRemoval, undoRemoveSnapHistoryItem } from './slice';

/** Takes the entry off the screen at once. The server hears of it when the toast closes without Undo. */
export function deleteSnap(snap: SnapHistoryItem) {
  const { processId } = snap;
  dispatch(removeSnapHistoryItem(processId));

  const send = async () => {
    await dispatch(historyAPI.endpoints.deleteSnapHistoryItem.initiate(processId));
    dispatch(settleSnapHistoryRemoval(processId));
  };
  showUndoToast({
    message: t('myGarden:snapHistory.deleteSuccess'),
    undo: () => dispatch(undoRemoveSnapHistoryItem(snap)),
    send,
  });
}
