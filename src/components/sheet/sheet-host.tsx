/*
 * Collects modal sheets from anywhere in the tree and draws them after the children, so in a
 * shared commit the pages' layout effects run first.
 */
import { type ReactNode, Suspense } from 'react';
import { createHost } from './create-host';
import { SheetLayer } from './late';

export const sheetHost = createHost();

/** Shows the open modal sheets above its children. */
export function SheetHost({ children }: { children: ReactNode }) {
  const sheets = sheetHost.useShown();
  return (
    <>
      {children}
      {sheets.length > 0 && (
        <Suspense>
          <SheetLayer sheets={sheets} />
        </Suspense>
      )}
    </>
  );
}
