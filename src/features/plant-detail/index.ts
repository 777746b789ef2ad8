// Screens still to come: each name here is what its route opens.
export {
  Placeholder as DiseaseDetail,
  Placeholder as MushroomDetail,
  Placeholder as PlantCategories,
  Placeholder as PlantDetail,
  Placeholder as Search,
  Placeholder as ToxicityDetail,
} from '@/components/placeholder/placeholder';
