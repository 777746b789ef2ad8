import type { Ref } from 'react';
import type { SheetHandle } from '@/design-system/sheet/sheet';

type SaveToGardenModalProps = {
  sheetRef: Ref<SheetHandle>;
  /** The catalogue plant. */
  plantId?: number | string;
  plantName?: string;
  plantImage?: string;
  onSuccess?: () => void;
};

/** Saves a catalogue plant into one of the garden's groups. */
export function SaveToGardenModal(_props: SaveToGardenModalProps) {
  return null;
}
