// Screens still to come: each name here is what its route opens.
export {
  Placeholder as DiseaseDetail,
  Placeholder as MushroomDetail,
  Placeholder as ToxicityDetail,
} from '@/components/placeholder/placeholder';
export { PlantCategories } from './category/plant-categories';
export { PlantDetail } from './detail/plant-detail';
export { Search } from './search/search';
