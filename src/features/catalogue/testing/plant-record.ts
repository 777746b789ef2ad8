const time = '2025-01-15T08:00:00.000Z';

const image = (url: string) => ({
  id: 1,
  name: url,
  alternativeText: null,
  caption: null,
  width: 800,
  height: 800,
  formats: null,
  hash: url,
  ext: '.webp',
  mime: 'image/webp',
  size: 40,
  url,
  previewUrl: null,
  provider: 'local',
  provider_metadata: null,
  createdAt: time,
  updatedAt: time,
});

/** A catalogue plant as the server sends it, with as little in it as may be. */
export const plantRecord = {
  id: 42,
  name: 'Fern',
  botanicalName: 'Polypodium',
  createdAt: time,
  updatedAt: time,
  publishedAt: time,
  locale: 'en',
  featuredLabel: null,
  thumbnail: image('thumbnail.webp'),
  images: [image('a.webp'), image('b.webp')],
  data: [],
  faq: null,
  scientificClassification: null,
  careRequirements: null,
  details: null,
  gardenPlant: null,
};
