import { type Ref, useImperativeHandle } from 'react';
import type { SheetHandle } from '@/components/sheet/sheet';
import { sayComingLater } from '@/core/say-coming-later';

type CreateTaskModalProps = {
  sheetRef: Ref<SheetHandle>;
  /** The reminder to edit; without one the sheet composes a new one. */
  selectedReminderId?: string | null;
  onDismiss?: () => void;
  onSubmitCompleted?: () => void;
};

/** Will create, edit and delete care reminders. */
export function CreateTaskModal({ sheetRef }: CreateTaskModalProps) {
  useImperativeHandle(sheetRef, () => ({ show: sayComingLater, hide() {} }));
  return null;
}
