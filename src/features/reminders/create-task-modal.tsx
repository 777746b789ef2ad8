import type { Ref } from 'react';
import type { SheetHandle } from '@/design-system/sheet/sheet';

type CreateTaskModalProps = {
  sheetRef: Ref<SheetHandle>;
  /** The reminder to edit; without one the sheet composes a new one. */
  selectedReminderId?: string | null;
  onDismiss?: () => void;
  onSubmitCompleted?: () => void;
};

/** Creates, edits and deletes care reminders. */
export function CreateTaskModal(_props: CreateTaskModalProps) {
  return null;
}
