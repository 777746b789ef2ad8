export { PlantCategories } from './category/plant-categories';
export { DiseaseDetail } from './disease/disease-detail';
export { HarvestDetail } from './harvest/harvest-detail';
export { MushroomDetail } from './mushroom/mushroom-detail';
export { PlantDetail } from './plant/plant-detail';
export { Search } from './search/search';
export { ToxicityDetail } from './toxicity/toxicity-detail';
