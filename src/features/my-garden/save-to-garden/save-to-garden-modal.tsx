import { type Ref, useImperativeHandle } from 'react';
import { sayComingLater } from '@/core/say-coming-later';
import type { SheetHandle } from '@/design-system/sheet/sheet';

type SaveToGardenModalProps = {
  sheetRef: Ref<SheetHandle>;
  /** The catalogue plant. */
  plantId?: number | string;
  plantName?: string;
  plantImage?: string;
  onSuccess?: () => void;
};

/** Will save a catalogue plant into one of the garden's groups. */
export function SaveToGardenModal({ sheetRef }: SaveToGardenModalProps) {
  useImperativeHandle(sheetRef, () => ({ show: sayComingLater, hide() {} }));
  return null;
}
