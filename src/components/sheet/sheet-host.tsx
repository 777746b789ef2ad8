import {
  type ComponentType,
  type ReactNode,
  Suspense,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';
import { SheetLayer } from './late';

export type HostedSheet = { id: string; Sheet: ComponentType };

let sheets: HostedSheet[] = [];
const listeners = new Set<() => void>();

function setSheets(next: HostedSheet[]) {
  sheets = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Shows the open modal sheets above its children. */
export function SheetHost({ children }: { children: ReactNode }) {
  const shown = useSyncExternalStore(subscribe, () => sheets);
  return (
    <>
      {children}
      {shown.length > 0 && (
        <Suspense>
          <SheetLayer sheets={shown} />
        </Suspense>
      )}
    </>
  );
}

export const useIsSheetOpen = () => useSyncExternalStore(subscribe, () => sheets.length > 0);

/** Draws `Sheet` in the host for as long as `isOpen`. */
export function useHostedSheet(Sheet: ComponentType, isOpen: boolean) {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return;
    setSheets([...sheets, { id, Sheet }]);
    return () => setSheets(sheets.filter((sheet) => sheet.id !== id));
  }, [id, Sheet, isOpen]);
}
