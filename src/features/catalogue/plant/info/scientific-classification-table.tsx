/*
 * Draws a plant's scientific classification as a bordered table, the name of the rank on the left
 * and its value on the right. The rows keep the order of the data, and a rank without a
 * translation keeps the name it came with.
 */
import { StyleSheet } from 'react-native';
import { Text, View, type ViewProps } from '@/components';
import { hasTranslation, t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { PlantDetailContent } from '../schemas';

type ScientificClassificationTableProps = {
  classificationData: PlantDetailContent['scientificClassification'];
};

export function ScientificClassificationTable({ classificationData }: ScientificClassificationTableProps) {
  // Null, undefined and an empty list end here, before a heading with nothing under it is drawn.
  if (!classificationData?.length) return null;
  // Filtered before the mapping because the last row is found by rows.length: genus, species and
  // id leave two rows, and index 1 goes without its border. Counted on the unfiltered list, the
  // last row would be index 2 and no row would match.
  const rows = classificationData.filter(({ className }) => className !== 'id');
  return (
    <View space={normalizedSizes.size1_5} my={normalizedSizes.size2}>
      <Text role="heading" variant="body3" weight="semibold">
        {t('plantDetail:scientificClassifications')}
      </Text>
      <View style={styles.table}>
        {rows.map(({ className, valueText }, index) => {
          // For family this is plantDetail:classificationsKeys.family. hasTranslation is asked
          // before t, so that an unknown rank shows its own name and not whatever t gives for a
          // missing key.
          const key = `plantDetail:classificationsKeys.${className}`;
          return (
            <ClassificationRow
              key={className}
              className={hasTranslation(key) ? t(key) : className}
              valueText={String(valueText)}
              style={index === rows.length - 1 && styles.lastRow}
            />
          );
        })}
      </View>
    </View>
  );
}

type ClassificationRowProps = { className: string; valueText: string; style?: ViewProps['style'] };

/**
 * style comes after styles.row, so the zero border of lastRow wins over the row's 0.5. The other
 * rows pass false, which React Native ignores.
 */
function ClassificationRow({ className, valueText, style }: ClassificationRowProps) {
  return (
    <View row centerX space={normalizedSizes.size4} style={[styles.row, style]}>
      <Text variant="footnote" weight="medium" color={colorTokens.foreground.mediumEmphasis}>
        {className}
      </Text>
      <Text variant="footnote" weight="medium" style={styles.value}>
        {valueText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  table: {
    paddingHorizontal: normalizedSizes.size4,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  row: {
    justifyContent: 'space-between',
    paddingVertical: normalizedSizes.size3,
    borderBottomWidth: 0.5,
    borderBottomColor: colorTokens.borders.default,
  },
  lastRow: { borderBottomWidth: 0 },
  value: { flexShrink: 1, textAlign: 'right' },
});
