/*
 * Lets the user choose traits and plant types, then opens the loading page that searches for them.
 * Each section reads its selection from the slice and dispatches changes back to it, so the page
 * holds no selection of its own. The loading page reads the same filters, which is why nothing is
 * passed along on navigation. While no filter is chosen, both reset buttons and Done are disabled.
 */
import { router } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { Button, Header, TextButton, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useDebounced } from '@/core/use-debounced';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { selectHome } from '@/features/home/slice';
import type { Tag } from './schemas';
import { Selectable } from './selectable';
import {
  resetSelectedFilters,
  selectIsFiltersEmpty,
  selectSelectedFilters,
  selectTags,
  setSelectedFilters,
} from './slice';

/** How many traits stand above the plant types. */
const FIRST_TRAITS = 3;

/** Chooses what the plants to find are like. */
export function PlantFinder() {
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectTags);
  const isEmpty = useAppSelector(selectIsFiltersEmpty);
  const { bottom } = useSafeAreaInsets();

  // Shared by the buttons in the header and the footer.
  const reset = () => {
    logEvent('plant_finder_reset_clicked', undefined, 'all');
    dispatch(resetSelectedFilters());
  };
  // A second tap must not open a second search.
  const find = useDebounced(() => {
    logEvent('plant_finder_done_clicked', undefined, 'all');
    // Pushing keeps this page underneath, so going back returns to it with the filters still in
    // the store.
    router.push('/plant-finder-loading');
  }, 200);

  // Tags keep the order of the store. Of five, the first three stand above the plant types and the
  // other two below; with three or fewer, the second list is empty.
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header
        backVisible
        withBottomBorder
        center={t('plantFinder:title')}
        RightComponent={<TextButton text={t('common:reset')} disabled={isEmpty} onPress={reset} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        {tags.slice(0, FIRST_TRAITS).map((tag) => (
          <TraitSection key={tag.key} tag={tag} />
        ))}
        <PlantTypeSection />
        {tags.slice(FIRST_TRAITS).map((tag) => (
          <TraitSection key={tag.key} tag={tag} />
        ))}
      </ScrollView>
      <View
        row
        space={normalizedSizes.size3}
        style={[styles.footer, { paddingBottom: bottom + normalizedSizes.size4 }]}
      >
        <Button
          title={t('common:reset')}
          variant="secondaryButton"
          titleColor={colorTokens.base.black}
          disabled={isEmpty}
          style={styles.button}
          onPress={reset}
        />
        <Button title={t('common:done')} disabled={isEmpty} style={styles.button} onPress={find} />
      </View>
    </View>
  );
}

/**
 * The tag's key names the filter. Choosing Shade under light dispatches { light: 'shade' }, and
 * the same key becomes the parameter of the request. A tag without values gives a section without
 * items.
 */
function TraitSection({ tag: { key, title, multiSelect, tagValues = [] } }: { tag: Tag }) {
  const selectedValue = useAppSelector(selectSelectedFilters)[key];
  const dispatch = useAppDispatch();
  // One value with a picture is enough to draw the whole section as pictures; values without one
  // then pass an undefined image.
  const hasPictures = tagValues.some(({ image }) => image);
  return (
    <Selectable
      title={title}
      items={tagValues.map((value) => ({ label: value.title, image: value.image?.url, value: value.key }))}
      selectedValue={selectedValue}
      onSelect={(value) => dispatch(setSelectedFilters({ [key]: value }))}
      multiSelect={multiSelect}
      isImage={hasPictures}
      fullRounded={hasPictures}
    />
  );
}

function PlantTypeSection() {
  const { categories } = useAppSelector(selectHome);
  // The key category is the one that findSelectedFilter looks up among the home categories and not
  // among the tags, so the two must stay the same.
  const { category } = useAppSelector(selectSelectedFilters);
  const dispatch = useAppDispatch();
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (categories.length === 0) return null;
  // Ids become strings because filter values are strings, and findSelectedFilter compares them in
  // that form.
  return (
    <Selectable
      title={t('plantFinder:sections.plantType')}
      items={categories.map(({ id, title, image }) => ({
        label: title,
        image: image?.url,
        value: String(id),
      }))}
      selectedValue={category}
      onSelect={(value) => dispatch(setSelectedFilters({ category: value }))}
      multiSelect
      isImage
    />
  );
}

const styles = StyleSheet.create({
  sections: { gap: normalizedSizes.size8, paddingVertical: normalizedSizes.size6 },
  footer: {
    paddingTop: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderTopWidth: 1,
    borderTopColor: colorTokens.borders.default,
  },
  button: { flex: 1 },
});
