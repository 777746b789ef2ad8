/*
 * Shows a chip with a cross for each chosen filter value that has a title. The filters come from
 * the store as a map of keys to values and are flattened into one list of chips, with titles
 * looked up among the home categories and the tags. A press on a cross dispatches the removal, and
 * the changed filters draw the row again, so no copy of the choice is kept here.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { selectHome } from '@/features/home/slice';
import { playHaptic } from '@/platform/haptics';
import { findSelectedFilter } from './find-selected-filter';
import { findAndRemoveFilter, selectSelectedFilters, selectTags } from './slice';

/** The chosen filters, each of which can be taken away. */
export function SelectedFilters({ isDisabled }: { isDisabled: boolean }) {
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectTags);
  const { categories } = useAppSelector(selectHome);
  const filters = useAppSelector(selectSelectedFilters);

  // A key with ['3', '7'] gives two chips, one with a bare value gives one, and one that was
  // emptied to null gives none.
  const chips = Object.entries(filters).flatMap(([key, chosen]) =>
    [chosen ?? []].flat().flatMap((value) => {
      // A value for which no filter is found gets no chip, but it stays in the store and still
      // counts as chosen there.
      const filter = findSelectedFilter({ categories, tags, key, value });
      return filter ? [{ key, value, title: filter.title }] : [];
    }),
  );

  const remove = (key: string, value: string) => {
    // The removal does not wait for the haptic; `void` marks the promise as deliberately left
    // alone.
    void playHaptic('medium');
    dispatch(findAndRemoveFilter({ key, value }));
  };

  return (
    <View row style={[styles.chips, isDisabled && styles.disabled]}>
      {chips.map(({ key, value, title }) => (
        <View key={`${key} ${value}`} row centerX style={styles.chip}>
          <Text variant="footnote2" weight="medium" color={primaryBadge.fg}>
            {title}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={`${t('common:delete')}: ${title}`}
            disabled={isDisabled}
            hitSlop={normalizedSizes.size3}
            onPress={() => remove(key, value)}
          >
            <CloseIcon width={normalizedSizes.size2} height={normalizedSizes.size2} color={primaryBadge.fg} />
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

/**
 * Stands below the component that uses it, which works because the component reads it when it
 * renders, after the whole module has run.
 */
const { primaryBadge } = colorTokens.componentColors.badge;

const styles = StyleSheet.create({
  chips: {
    flexWrap: 'wrap',
    gap: normalizedSizes.size2,
    paddingVertical: normalizedSizes.size3,
    paddingHorizontal: normalizedSizesWidth.size5,
  },
  disabled: { opacity: 0.65 },
  chip: {
    gap: normalizedSizes.size2,
    paddingVertical: normalizedSizes.size1_5,
    paddingHorizontal: normalizedSizes.size3,
    borderRadius: normalizedSizes.size4,
    backgroundColor: primaryBadge.bg,
  },
});
