export { GardenGroupDetail } from './group-detail/garden-group-detail';
export { MyGardenScreen } from './my-garden-screen';
export { PlantNoteEdit } from './plant-notes/plant-note-edit';
export { PlantSettings } from './plant-settings/plant-settings';
export { PlantStatistics } from './plant-statistics/plant-statistics';
