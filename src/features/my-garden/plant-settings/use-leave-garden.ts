import { useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import { useLeaveAfterWait } from '@/core/leave-page';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { sendPendingRemoval, useDeletePlantFromGroupMutation } from '../endpoints';

type Farewell = 'retire' | 'remove';

/** A plant that is retired leaves the garden like one that is removed: at once, and without Undo. */
export function useLeaveGarden(plantGroupId?: string | null) {
  const [deletePlant] = useDeletePlantFromGroupMutation();
  const [leaving, setLeaving] = useState<Farewell>();
  const leaveAfterWait = useLeaveAfterWait();

  const handleDelete = async (farewell: Farewell) => {
    if (!plantGroupId) return;
    setLeaving(farewell);
    // A removal that waits for its toast may be of this very plant, out of its group: sent later, it would fail.
    await sendPendingRemoval();
    const result = await deletePlant(plantGroupId);
    setLeaving(undefined);
    if (hasFailed(result)) {
      return showFailure();
    }
    logEvent(`btn_plant_${farewell}`);
    leaveAfterWait();
    showToast({ message: t(`plantDetail:careSettings.${farewell}Success`) });
  };

  const handleDeletePlant = (farewell: Farewell) =>
    showAlert(
      t('plantDetail:careSettings.warningTitle'),
      t(`plantDetail:careSettings.${farewell}ConfirmMessage`),
      [
        { text: t('common:cancel'), style: 'cancel' },
        { text: t('common:ok'), style: 'destructive', onPress: () => void handleDelete(farewell) },
      ],
    );

  return { leaving, handleDeletePlant };
}
