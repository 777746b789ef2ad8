import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics';
import { CategoryItem, ExpandableSection, SectionCard } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import type { Category } from '../schemas';
import { selectHome } from '../slice';

export function CategorySection() {
  const { categories } = useAppSelector(selectHome);
  return (
    <SectionCard title={t('home:sections.category')} containerViewStyle={styles.categories}>
      <ExpandableSection
        data={categories}
        RenderComponent={CategoryTile}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.grid}
      />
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

const styles = StyleSheet.create({
  categories: { marginTop: normalizedSizes.size3 },
  // Takes back the outer tiles' margins, so that they stand in line with the title.
  grid: { marginHorizontal: -normalizedSizes.size2 },
});
