import { router } from 'expo-router';
import { logEvent } from '@/analytics';
import { CategoryItem } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { homeAPI } from '../endpoints';
import type { Category } from '../schemas';
import { selectHome } from '../slice';
import { useIsAwaited } from '../use-is-awaited';
import { GridSection } from './grid-section';

const selectAnswer = homeAPI.endpoints.getCategory.select();

export function CategorySection() {
  const { categories } = useAppSelector(selectHome);
  return (
    <GridSection
      title={t('home:sections.category')}
      data={categories}
      isAwaited={useIsAwaited(selectAnswer)}
      RenderComponent={CategoryTile}
      keyExtractor={({ id }) => String(id)}
    />
  );
}

function CategoryTile({ id, title, image }: Category) {
  const openCategory = () => {
    logEvent('btn_category');
    router.push({ pathname: '/plant-categories', params: { title, id } });
  };
  return <CategoryItem title={title} image={image?.url} onSelect={openCategory} />;
}
