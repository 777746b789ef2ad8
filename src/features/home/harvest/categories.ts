import type { HomeHarvestPlant } from './schemas';

/** The plants by category; the categories come in the order of their first plants. */
export function groupByCategory(plants: HomeHarvestPlant[]) {
  const groups = new Map<string, HomeHarvestPlant[]>();
  for (const plant of plants) {
    const group = groups.get(plant.category);
    if (group) group.push(plant);
    else groups.set(plant.category, [plant]);
  }
  return groups;
}

/** The tiles of home. Not every plant brings a picture of its category. */
export const buildHarvestCategoryItems = (plants: HomeHarvestPlant[]) =>
  [...groupByCategory(plants)].map(([category, group]) => ({
    id: category,
    category,
    categoryImageUrl: group.find(({ categoryImage }) => categoryImage?.url)?.categoryImage?.url,
  }));
