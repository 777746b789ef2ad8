import { previewOf } from '../preview-of';
import type { PlantDetailContent, PlantDetailResponse } from './schemas';

const classificationFields = ['id', 'order', 'genus', 'family', 'class', 'phylum'] as const;

/** The server's record as the pages read it. A text that the catalogue lacks stays null. */
export function toPlantDetailContent(plant: PlantDetailResponse): PlantDetailContent {
  const [overview, ...info] = plant.data;
  const pictures = [plant.thumbnail, ...plant.images].filter((picture) => picture !== null);
  const classification = plant.scientificClassification;
  return {
    id: plant.id,
    name: plant.name,
    botanicalName: plant.botanicalName,
    poisonousToHumans: plant.poisonousToHumans ?? false,
    poisonousToAnimals: plant.poisonousToAnimals ?? false,
    images: pictures.map(({ url }) => url),
    previews: pictures.map(previewOf),
    overview: overview?.description ?? null,
    info,
    faq: plant.faq,
    scientificClassification: classification
      ? classificationFields.map((className) => ({ className, valueText: classification[className] }))
      : [],
    careRequirements: plant.careRequirements,
    details: plant.details,
    gardenPlant: plant.gardenPlant,
  };
}
