// Screens still to come: each name here is what its route opens.
export {
  Placeholder as GardenGroupDetail,
  Placeholder as MyGardenScreen,
  Placeholder as PlantNoteEdit,
  Placeholder as PlantSettings,
  Placeholder as PlantStatistics,
} from '@/components/placeholder/placeholder';
