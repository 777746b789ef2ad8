/*
 * Saves a plant into a group and leads two sheets through it. save checks the connection, marks
 * the group, sends the request and closes the group sheet whatever the answer is. Without the
 * progress sheet a success is told at once. With it, the group's name is kept in savedGroupName
 * until finish, called by the full bar, shows the toast and closes the sheet.
 */
import { type RefObject, useCallback, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { hasFailed } from '@/core/query-errors';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { useOneAtATime } from '@/core/use-one-at-a-time';
import { triggerAddToGardenReviewFlow } from '@/features/account/review/triggers';
import { isGroupFull, useAddPlantToGroupMutation } from '../endpoints';
import { isOnlineToSave } from '../is-network-connected';

type SavedPlant = { plantId?: number | string; plantName?: string; onSuccess?: () => void };
type Sheets = Record<'groups' | 'progress', RefObject<SheetHandle | null>>;

const showSuccess = (groupName: string) =>
  showToast({ message: t('plantDetail:saveToGarden.success', { groupName }) });

/** Saves a catalogue plant into the group that the user picks, one save at a time. */
export function useSaveToGroup({ plantId, plantName, onSuccess }: SavedPlant, { groups, progress }: Sheets) {
  const { isAddToGardenSheetActive } = useAppSelector(selectRemoteConfig).values;
  // The fixed key makes hooks for the same plant share one mutation state, even in different
  // components.
  const [addPlant] = useAddPlantToGroupMutation({ fixedCacheKey: String(plantId) });
  const [savingGroupId, setSavingGroupId] = useState<string>();
  /** Set from a successful save until the progress sheet has told of it. */
  const [savedGroupName, setSavedGroupName] = useState<string>();
  const runOnce = useOneAtATime();

  const save = async (groupId: string, groupName: string) => {
    if (!plantId || !plantName) return;
    // Has to come before any sheet is touched: without a connection the groups stay open for
    // another try.
    if (!(await isOnlineToSave())) return;
    // A name left over from an earlier save would let finish announce a success while this one is
    // still under way.
    setSavedGroupName(undefined);
    setSavingGroupId(groupId);
    if (isAddToGardenSheetActive) progress.current?.show();

    const result = await addPlant({ strapiKey: Number(plantId), name: plantName, groupId });
    groups.current?.hide();
    if (hasFailed(result)) {
      progress.current?.hide();
      // A full group gets no general failure message on top; the other failures do.
      if (isGroupFull(result.error)) return;
      return showFailure();
    }
    logEvent('group_created');
    onSuccess?.();
    void triggerAddToGardenReviewFlow();
    // The new name makes finish another function, and the bar fills again. At its end finish finds
    // the name and tells of it. A bar that was full before the answer came found undefined and
    // left the sheet open.
    if (isAddToGardenSheetActive) setSavedGroupName(groupName);
    else showSuccess(groupName);
  };

  // Memoised by hand: the progress bar fills anew whenever this function is another one, which a success makes it.
  const finish = useCallback(() => {
    if (savedGroupName === undefined) return;
    showSuccess(savedGroupName);
    setSavedGroupName(undefined);
    progress.current?.hide();
  }, [savedGroupName, progress]);

  return {
    savingGroupId,
    forgetSavingGroup: () => setSavingGroupId(undefined),
    save: (groupId: string, groupName: string) => runOnce(() => save(groupId, groupName)),
    finish,
  };
}
