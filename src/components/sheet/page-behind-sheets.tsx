import { createRef, type ReactNode } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useKeptFocus } from './keep-focus';
import { outOfReach } from './out-of-reach';
import { PageView } from './page-view';
import { useIsSheetOpen } from './sheet-host';

/** The application's pages, for what lies over them and blurs them. */
export const pageBehindSheets = createRef<View>();

/** Holds the pages, and takes them out of reach while a modal sheet is open. */
export function PageBehindSheets({ children }: { children: ReactNode }) {
  const isSheetOpen = useIsSheetOpen();
  useKeptFocus(isSheetOpen);
  return (
    <PageView ref={pageBehindSheets} style={styles.page} {...outOfReach(isSheetOpen)}>
      {children}
    </PageView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
