// Screens still to come: each name here is what its route opens.
export {
  Placeholder as PlantNoteEdit,
  Placeholder as PlantStatistics,
} from '@/components/placeholder/placeholder';
export { GardenGroupDetail } from './group-detail/garden-group-detail';
export { MyGardenScreen } from './my-garden-screen';
export { PlantSettings } from './plant-settings/plant-settings';
