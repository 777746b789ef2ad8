// Screens still to come: each name here is what its route opens.
export {
  Placeholder as Lightmeter,
  Placeholder as PlantFinder,
  Placeholder as PlantFinderLoading,
  Placeholder as PlantFinderResult,
} from '@/components/placeholder/placeholder';
export { Search as WaterCalculatorSearch } from './water-calculator/search';
// Not a screen, but fetched with them, so that it opens at once.
export { WaterCalculator } from './water-calculator/water-calculator';
