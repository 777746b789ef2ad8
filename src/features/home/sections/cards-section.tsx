import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SectionCard, Skeleton } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/** A section of one `SpotlightCard` below the other. */
export const CardsSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <SectionCard title={title} containerViewStyle={styles.cards}>
    {children}
  </SectionCard>
);

export const CardToCome = ({ delayMs }: { delayMs?: number }) => (
  <Skeleton delayMs={delayMs} style={styles.cardToCome} />
);

const styles = StyleSheet.create({
  // The cards bring margins of their own.
  cards: { marginTop: normalizedSizes.size1, marginBottom: -normalizedSizes.size2 },
  cardToCome: {
    height: normalize(116) + 2 * normalizedSizes.size4,
    marginVertical: normalizedSizes.size2,
    borderRadius: normalizedSizes.size4,
  },
});
