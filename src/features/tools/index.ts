// Screens still to come: each name here is what its route opens.
export {
  Placeholder as Lightmeter,
  Placeholder as PlantFinder,
  Placeholder as PlantFinderLoading,
  Placeholder as PlantFinderResult,
  Placeholder as WaterCalculatorSearch,
} from '@/components/placeholder/placeholder';
