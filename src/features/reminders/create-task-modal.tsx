import { type Ref, useImperativeHandle } from 'react';
import { sayComingLater } from '@/core/say-coming-later';
import type { SheetHandle } from '@/design-system/sheet/sheet';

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
