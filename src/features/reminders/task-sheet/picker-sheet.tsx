import type { ReactNode, RefObject } from 'react';
import { Sheet, type SheetHandle } from '@/components';

export type PickerProps = { sheetRef: RefObject<SheetHandle | null> };

/** A chooser that opens over the reminder sheet, which stays where it is. */
export function PickerSheet({ sheetRef, children }: PickerProps & { children: ReactNode }) {
  return (
    <Sheet
      ref={sheetRef}
      isModal
      showClose={false}
      useScrollView={false}
      stackBehavior="push"
      enablePanDownToClose
      // Dragging the content turns wheels; the handle and the backdrop close the sheet.
      enableContentPanningGesture={false}
    >
      {children}
    </Sheet>
  );
}
