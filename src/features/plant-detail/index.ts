export { PlantCategories } from './category/plant-categories';
export { PlantDetail } from './detail/plant-detail';
export { DiseaseDetail } from './disease/disease-detail';
export { MushroomDetail } from './mushroom/mushroom-detail';
export { Search } from './search/search';
export { ToxicityDetail } from './toxicity/toxicity-detail';
