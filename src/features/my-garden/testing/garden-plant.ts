import type { GardenPlant } from '../schemas';

/** A plant of the garden whose record has its name for an id. */
export const gardenPlant = (name: string, plant: Partial<GardenPlant> = {}): GardenPlant => ({
  _id: name,
  name,
  strapiKey: name,
  cmsName: name,
  botanicalName: `${name} botanica`,
  thumbnail: {
    id: 1,
    name: 'plant.webp',
    alternativeText: null,
    caption: null,
    width: 600,
    height: 600,
    formats: {},
    hash: 'plant',
    ext: '.webp',
    mime: 'image/webp',
    size: 10,
    url: `https://pictures.test/${name}.webp`,
    previewUrl: null,
    provider: 'local',
    createdAt: '2025-01-01T00:00:00Z',
    updatedAt: '2025-01-01T00:00:00Z',
  },
  userId: 'user',
  groupId: null,
  status: 1,
  createdAt: '2025-01-01T00:00:00Z',
  updatedAt: '2025-01-01T00:00:00Z',
  ...plant,
});
