export { Lightmeter } from './light-meter/lightmeter';
export { PlantFinder } from './plant-finder/plant-finder';
export { PlantFinderLoading } from './plant-finder/plant-finder-loading';
export { PlantFinderResult } from './plant-finder/plant-finder-result';
export { Search as WaterCalculatorSearch } from './water-calculator/search';
// Not a screen, but fetched with them, so that it opens at once.
export { WaterCalculator } from './water-calculator/water-calculator';
