import {
  type ComponentType,
  lazy,
  type ReactNode,
  Suspense,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';

const SheetLayer = lazy(() => import('./bottom-sheet').then((module) => ({ default: module.SheetLayer })));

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

/** Shows modal sheets above its children. The bottom-sheet library is fetched when the first one opens. */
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

/** Draws `Sheet` in the host for as long as `isOpen`. */
export function useHostedSheet(Sheet: ComponentType, isOpen: boolean) {
  const id = useId();
  useLayoutEffect(() => {
    if (!isOpen) return;
    setSheets([...sheets, { id, Sheet }]);
    return () => setSheets(sheets.filter((sheet) => sheet.id !== id));
  }, [id, Sheet, isOpen]);
}
