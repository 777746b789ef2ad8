import { type Ref, useImperativeHandle } from 'react';
import type { SheetHandle } from '@/components/sheet/sheet';
import { sayComingLater } from '@/core/say-coming-later';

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
