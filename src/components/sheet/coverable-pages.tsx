import { createRef, type ReactNode } from 'react';
import { StyleSheet, type View } from 'react-native';
import { createHost, isCovering } from './create-host';
import { useKeptFocus } from './keep-focus';
import { outOfReach } from './out-of-reach';
import { PageView } from './page-view';
import { sheetHost } from './sheet-host';

/** Draws what covers the whole screen, sheets included. */
export const coverHost = createHost();

/** The pages, for a cover to blur, which must lie outside of them. */
export const blurTarget = createRef<View>();

/** The sheets and covers that lie over the pages. */
export const useCovering = () => [...sheetHost.useShown(), ...coverHost.useShown()].filter(isCovering);

/** Holds the application's pages, and takes them out of reach while a modal sheet or a cover lies over them. */
export function CoverablePages({ children }: { children: ReactNode }) {
  const covers = coverHost.useShown();
  const uppermost = useCovering().at(-1)?.id;
  useKeptFocus(uppermost);
  return (
    <>
      <PageView ref={blurTarget} style={styles.pages} {...outOfReach(uppermost !== undefined)}>
        {children}
      </PageView>
      {covers.map(({ id, Component }) => (
        <Component key={id} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
