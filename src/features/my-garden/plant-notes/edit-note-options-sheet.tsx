import { router } from 'expo-router';
import type { RefObject } from 'react';
import { logEvent } from '@/analytics/log-event';
import { ActionModal, type SheetHandle } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { hasFailed } from '@/core/query-errors';
import { showFailure } from '@/core/show-failure';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { PenOnBoardIcon } from '@/design-system/icons/pen-on-board-icon';
import { TrashBinIcon } from '@/design-system/icons/trash-bin-icon';
import { colorTokens } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';
import { readNotesAnew, useDeletePlantNoteMutation } from './endpoints';
import { hideDeletedNote, selectPlantNotes } from './slice';

const warningColor = colorTokens.warning.default;

/** What can be done with the selected note. */
export function EditNoteOptionsSheet({ sheetRef }: { sheetRef: RefObject<SheetHandle | null> }) {
  const { selectedNote } = useAppSelector(selectPlantNotes);
  // Kept for each note, so that a deletion under way holds up no other one.
  const [deleteNote, { isLoading: isDeleting }] = useDeletePlantNoteMutation({
    fixedCacheKey: selectedNote?._id,
  });
  const dispatch = useAppDispatch();

  const deleteSelected = async () => {
    if (!selectedNote) return;
    const isStillOpen = sheetRef.current?.watch();
    if (hasFailed(await deleteNote(selectedNote._id))) {
      void readNotesAnew(selectedNote.plantId);
      showFailure();
    } else {
      dispatch(hideDeletedNote(selectedNote._id));
      logEvent('note_deleted', { plant_id: selectedNote.plantId });
      showToast({ message: t('plantDetail:notes.editNoteOptions.deleteSuccess') });
    }
    if (isStillOpen?.()) sheetRef.current?.hide();
  };

  const askToDelete = () => {
    if (isDeleting) return;
    showAlert(t('common:warning'), t('plantDetail:notes.editNoteOptions.deleteMessage'), [
      { text: t('common:cancel'), style: 'cancel' },
      { text: t('common:ok'), style: 'destructive', onPress: deleteSelected },
    ]);
  };

  return (
    <ActionModal
      sheetRef={sheetRef}
      title={t('plantDetail:notes.editNoteOptions.description')}
      showHandle
      showCloseButton={false}
      options={[
        {
          title: t('common:edit'),
          icon: <PenOnBoardIcon />,
          disabled: isDeleting,
          onPress() {
            sheetRef.current?.hide();
            router.push('/plant-note-edit');
          },
        },
        {
          title: t('common:delete'),
          icon: <TrashBinIcon color={warningColor} />,
          color: warningColor,
          loading: isDeleting,
          onPress: askToDelete,
        },
      ]}
    />
  );
}
