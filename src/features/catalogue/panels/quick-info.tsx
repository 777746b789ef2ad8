/*
 * Lays out the known facts about a plant as a wrapping grid of tiles. The `kinds` table is the
 * centre: it links an item's `type` to a translation key and an icon, and the item type takes its
 * permitted values from it. The component first drops items without content, then looks up the
 * rest in the table.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import * as icons from './quick-info-icons';

/**
 * The keys are the types that items carry, while `title` is the last part of a translation key.
 * The two differ for `soil_ph`, titled `soilPh`, and `mature_height`, titled `matureHeight`.
 * `satisfies` checks the shape without widening the keys, so a new entry here extends
 * `QuickInfoItem` by itself, but it also needs its translation.
 */
const kinds = {
  sun: { title: 'sun', Icon: icons.Sun },
  spacing: { title: 'spacing', Icon: icons.Square },
  depth: { title: 'depth', Icon: icons.Depth },
  water: { title: 'water', Icon: icons.Water },
  season: { title: 'season', Icon: icons.Season },
  frost: { title: 'frost', Icon: icons.Frost },
  harvest: { title: 'harvest', Icon: icons.Harvest },
  soil_ph: { title: 'soilPh', Icon: icons.SoilPh },
  germination: { title: 'germination', Icon: icons.Germination },
  mature_height: { title: 'matureHeight', Icon: icons.MatureHeight },
} as const satisfies Record<string, { title: string; Icon: ComponentType<IconProps> }>;

export type QuickInfoItem = { type: keyof typeof kinds; content?: string | null };

type QuickInfoProps = { items: QuickInfoItem[]; columns?: number; showSectionTitle?: boolean };

/** What there is to know at a glance, a tile for each. What isn't known gets none. */
export function QuickInfo({ items, columns = 3, showSectionTitle = true }: QuickInfoProps) {
  // Drops null, undefined and the empty string alike. If nothing is left, the heading goes too.
  const known = items.filter(({ content }) => content);
  if (known.length === 0) return null;
  // Makes a whole number of at least 1, so that the width below is a usable percentage: 2.7 gives
  // 2, 0 gives 1, and NaN or Infinity falls back to 3.
  const perRow = Number.isFinite(columns) ? Math.max(1, Math.floor(columns)) : 3;
  return (
    <View space={normalizedSizes.size5}>
      {showSectionTitle && (
        <Text role="heading" variant="body3" weight="semibold">
          {t('plantDetail:quickInfo.title')}
        </Text>
      )}
      <View row style={styles.grid}>
        {known.map(({ type, content }) => {
          // `type` is also the React key, so a kind may come only once in `items`. With three
          // columns each tile takes a third of the row. The space between columns is padding
          // inside that share; a column gap would push the sum past 100% and wrap the last tile.
          const { title, Icon } = kinds[type];
          return (
            <View key={type} width={`${100 / perRow}%`} px={normalizedSizesWidth.size1}>
              <View flex={1} p={normalizedSizes.size2_5} style={styles.tile}>
                <Text
                  variant="caption2"
                  weight="semibold"
                  color={colorTokens.foreground.lowEmphasis}
                  numberOfLines={1}
                >
                  {t(`plantDetail:quickInfo.sections.${title}`)}
                </Text>
                <Icon style={styles.icon} />
                <Text variant="caption" numberOfLines={2} style={styles.value}>
                  {content}
                </Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexWrap: 'wrap',
    rowGap: normalizedSizes.size2_5,
    // Takes back the outer tiles' margins, so that they stand in line with the title.
    marginHorizontal: -normalizedSizesWidth.size1,
  },
  tile: {
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  icon: { alignSelf: 'flex-end', marginTop: normalizedSizes.size5 },
  value: { marginTop: normalizedSizes.size1, textAlign: 'right' },
});
