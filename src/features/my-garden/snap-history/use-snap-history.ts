/*
 * Supplies the history screen with its entries and with what can be done to them. It asks for the
 * list on mount, but reads the entries from the slice, so that removals and undos show without a
 * request. Saving and deleting each pass a check first: a connection for the one, a confirmation
 * for the other.
 */
import { useEffect, useRef, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { isOnlineToSave } from '../is-network-connected';
import { selectMyGarden } from '../slice';
import { deleteSnap } from './delete-snap';
import { useLazyGetSnapHistoryQuery } from './endpoints';
import type { SnapHistoryItem } from './schemas';
import { selectSnapHistory } from './slice';

/** What was identified before, and what can be done with it. */
export function useSnapHistory() {
  const { snapHistory } = useAppSelector(selectSnapHistory);
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const [load, { isUninitialized, isLoading }] = useLazyGetSnapHistoryQuery();
  const [chosenPlant, setChosenPlant] = useState<SnapHistoryItem['result']>();
  const saveSheetRef = useRef<SheetHandle>(null);

  // The trigger of a lazy query keeps its identity between renders, so this runs on mount and not
  // after each change.
  useEffect(() => {
    logEvent('lnd_snap_history');
    void load();
  }, [load]);

  const addToGarden = async ({ result }: SnapHistoryItem) => {
    if (!(await isOnlineToSave())) return;
    logEvent('btn_snap_history_add_to_garden');
    // Set before the sheet is shown, which gets its plant from this state.
    setChosenPlant(result);
    saveSheetRef.current?.show();
  };

  // Nothing is removed until the destructive button is pressed.
  const askToDelete = (snap: SnapHistoryItem) => {
    logEvent('btn_snap_history_delete');
    showAlert(t('myGarden:snapHistory.deleteWarningTitle'), t('myGarden:snapHistory.deleteWarningMessage'), [
      { text: t('myGarden:snapHistory.cancel'), style: 'cancel' },
      { text: t('myGarden:snapHistory.delete'), style: 'destructive', onPress: () => deleteSnap(snap) },
    ]);
  };

  // isUninitialized covers the first render, before the effect has asked for anything: without it
  // the empty view would flash up. Entries already held stay on view during a reload. The keys are
  // strings, so a numeric result id must be converted before it is looked up.
  return {
    snaps: snapHistory,
    gardenKeys: new Set(allGardenPlants.map(({ strapiKey }) => strapiKey)),
    isLoading: (isUninitialized || isLoading) && snapHistory.length === 0,
    chosenPlant,
    saveSheetRef,
    addToGarden,
    askToDelete,
  };
}
