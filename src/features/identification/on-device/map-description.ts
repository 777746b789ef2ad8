import type { PlantDetailContent } from '@/features/catalogue/plant/schemas';
import type { SDKDescription } from '@/platform/classifier';
import type { PlantIdentification } from '../schemas';

/** The same answer that the server would give. The classifier has no catalogue pictures, so they stay empty. */
export function mapSDKDescriptionToIdentifiedPlant(description: SDKDescription): PlantIdentification {
  const { id, name, botanicalName, poisonousToHumans, poisonousToAnimals } = description;
  const now = new Date().toISOString();
  return {
    id,
    name,
    botanicalName,
    createdAt: now,
    updatedAt: now,
    publishedAt: now,
    poisonousToHumans,
    poisonousToAnimals,
    featured: null,
    locale: 'en',
    thumbnail: { url: '' },
    images: [
      {
        id,
        name: '',
        alternativeText: null,
        caption: null,
        width: 1,
        height: 1,
        formats: null,
        hash: '',
        ext: '.jpg',
        mime: 'image/jpeg',
        size: 1,
        url: '',
        previewUrl: null,
        provider: '',
        provider_metadata: null,
        createdAt: now,
        updatedAt: now,
      },
    ],
  };
}

/** What the detail screen shows without asking the server. */
export function mapSDKDescriptionToPlantDetail(
  { id, name, botanicalName, poisonousToHumans, poisonousToAnimals, data, faq }: SDKDescription,
  images: string[],
): PlantDetailContent {
  return {
    id,
    name,
    botanicalName,
    images,
    overview: data[0]?.description ?? null,
    info: data.map(({ id, title, description }) => ({ id, title, description })),
    faq: faq.map(({ id, question, description }) => ({ id, question, description })),
    scientificClassification: null,
    careRequirements: null,
    details: null,
    poisonousToHumans,
    poisonousToAnimals,
    gardenPlant: null,
  };
}
