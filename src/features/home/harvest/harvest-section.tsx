/*
 * Shows the harvest categories on home as coloured tiles, if the remote configuration turns the
 * section on. The plants come from the slice and are grouped into one tile per category; the state
 * of the request only tells whether an answer is still awaited. A press logs the category and
 * opens the harvest screen with its name in the route.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics';
import { CategoryItem } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { colorPrimitives, normalizedSizes } from '@/design-system/tokens';
import { GridSection } from '../sections/grid-section';
import { useIsAwaited } from '../use-is-awaited';
import { buildHarvestCategoryItems } from './categories';
import { harvestAPI } from './endpoints';
import { selectHarvestPlants } from './slice';

/**
 * Built once for the module; inside the component each render would make a new selector.
 */
const selectAnswer = harvestAPI.endpoints.getAllHomeHarvestPlants.select();

const { bermuda100, radicalRed100, goldenrodOrange100, mediumPurple100 } = colorPrimitives;
const grounds = [bermuda100, radicalRed100, goldenrodOrange100, mediumPurple100];

/** What can be grown to eat, by category. */
export function HarvestSection() {
  const { isActive, visibleItemCount } = useAppSelector(selectRemoteConfig).values.harvestConfig;
  const plants = useAppSelector(selectHarvestPlants);
  const isAwaited = useIsAwaited(selectAnswer);
  // The return stands below the hooks because React needs the same hooks in every render. An empty
  // list hides the section only when no answer is awaited any more.
  if (!isActive || (plants.length === 0 && !isAwaited)) return null;

  // The colour goes by position, not by category: the fifth tile, index 4, takes the first colour
  // again, and a new category further up shifts the colours after it.
  const tiles = buildHarvestCategoryItems(plants).map((item, index) => ({
    ...item,
    color: grounds[index % grounds.length],
  }));
  return (
    <GridSection
      title={t('home:sections.harvest')}
      data={tiles}
      isAwaited={isAwaited}
      RenderComponent={HarvestCategoryTile}
      keyExtractor={({ id }) => id}
      visibleItemCount={visibleItemCount}
    />
  );
}

/**
 * The picture's address is missing when no plant of the category brings one.
 */
type HarvestCategoryTileProps = { category: string; categoryImageUrl?: string; color?: string };

function HarvestCategoryTile({ category, categoryImageUrl, color }: HarvestCategoryTileProps) {
  const openCategory = () => {
    logEvent('btn_home_harvest', { category }, 'all');
    // The name itself identifies the category, here as in the tile's key, so it must reach the
    // screen unchanged.
    router.push({ pathname: '/harvest-categories', params: { category } });
  };
  return (
    <CategoryItem
      title={category}
      image={categoryImageUrl}
      imageProps={{ style: styles.picture }}
      color={color}
      onSelect={openCategory}
    />
  );
}

/**
 * Placed absolutely in the lower right corner, the picture takes no room from the title.
 */
const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    right: normalizedSizes.size1,
    bottom: normalizedSizes.size1,
    width: normalizedSizes.size22,
    height: normalizedSizes.size22,
  },
});
