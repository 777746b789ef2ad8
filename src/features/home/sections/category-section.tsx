import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics';
import { CategoryItem, ExpandableSection, SectionCard, Skeleton, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { homeAPI } from '../endpoints';
import type { Category } from '../schemas';
import { selectHome } from '../slice';
import { useIsAwaited } from '../use-is-awaited';

const selectAnswer = homeAPI.endpoints.getCategory.select();

export function CategorySection() {
  const { categories } = useAppSelector(selectHome);
  const isAwaited = useIsAwaited(selectAnswer);
  return (
    <SectionCard title={t('home:sections.category')} containerViewStyle={styles.categories}>
      {categories.length === 0 && isAwaited ? (
        <TilesToCome />
      ) : (
        <ExpandableSection
          data={categories}
          RenderComponent={CategoryTile}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.grid}
        />
      )}
    </SectionCard>
  );
}

function CategoryTile({ id, title, image }: Category) {
  const openCategory = () => {
    logEvent('btn_category');
    router.push({ pathname: '/plant-categories', params: { title, id } });
  };
  return <CategoryItem title={title} image={image?.url} onSelect={openCategory} />;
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
  // Takes back what the last row keeps below itself.
  categories: { marginTop: normalizedSizes.size3, marginBottom: -normalizedSizes.size2 },
  // Takes back the outer tiles' margins, so that they stand in line with the title.
  grid: { marginHorizontal: -normalizedSizes.size2 },
  tileToCome: {
    flex: 1,
    aspectRatio: 1.5,
    maxHeight: normalizedSizes.size28,
    marginHorizontal: normalizedSizes.size2,
    marginBottom: normalizedSizes.size4,
    borderRadius: normalizedSizes.size4,
  },
});
