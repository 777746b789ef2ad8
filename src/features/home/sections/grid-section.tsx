import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ExpandableSection, SectionCard, Skeleton, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

type GridSectionProps<Item extends object> = Pick<
  ComponentProps<typeof ExpandableSection<Item>>,
  'data' | 'RenderComponent' | 'keyExtractor' | 'visibleItemCount'
> & {
  title: string;
  /** Whether tiles may still come when there are none. */
  isAwaited?: boolean;
  children?: ReactNode;
};

/** A section of tiles in two columns: the first few, until the user asks for all. */
export function GridSection<Item extends object>({
  title,
  data,
  isAwaited = false,
  visibleItemCount = 4,
  children,
  ...grid
}: GridSectionProps<Item>) {
  const hasToggle = data.length > visibleItemCount;
  return (
    <SectionCard title={title} containerViewStyle={[styles.content, hasToggle && styles.aboveToggleMargin]}>
      {data.length === 0 && isAwaited ? (
        <TilesToCome />
      ) : (
        <ExpandableSection
          data={data}
          visibleItemCount={visibleItemCount}
          contentContainerStyle={styles.grid}
          {...grid}
        />
      )}
      {children}
    </SectionCard>
  );
}

const TilesToCome = () =>
  [0, 1].map((row) => (
    <View key={row} row style={styles.grid}>
      {[0, 1].map((tile) => (
        <Skeleton key={tile} delayMs={(row + tile) * 150} style={styles.tileToCome} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  // Takes back what the last row, or the toggle, keeps below itself: every panel ends alike.
  content: { marginTop: normalizedSizes.size3, marginBottom: -normalizedSizes.size2 },
  aboveToggleMargin: { marginBottom: -normalizedSizes.size5 },
  // Takes back the outer tiles' margins, so that they stand in line with the title.
  grid: { marginHorizontal: -normalizedSizes.size2 },
  tileToCome: {
    flex: 1,
    aspectRatio: 1.5,
    maxHeight: normalizedSizes.size28,
    marginHorizontal: normalizedSizes.size2,
    marginTop: normalizedSizes.size1,
    marginBottom: normalizedSizes.size3,
    borderRadius: normalizedSizes.size4,
  },
});
