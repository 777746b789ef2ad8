const PUBLISHED = '2025-01-15T08:00:00.000Z';

/** Dates of the catalogue's own records. */
export const published = { createdAt: PUBLISHED, updatedAt: PUBLISHED, publishedAt: PUBLISHED };

/** Edge lengths of the square renditions that the picture server offers. */
export const RENDITIONS = { large: 800, medium: 600, small: 400, thumbnail: 200 };
const FULL_SIZE = 900;

type Rendition = keyof typeof RENDITIONS;

/** The catalogue's record of one picture, with every field that any reader of it demands. */
export function media(
  name: string,
  alternativeText: string,
  origin: string,
  renditions = Object.keys(RENDITIONS),
) {
  const file = (url: string, size: number) => ({
    ext: '.webp',
    url,
    hash: name,
    mime: 'image/webp',
    name: `${name}.webp`,
    size: Math.round((size * size) / 20_000),
    width: size,
    height: size,
  });
  const formats = renditions.map((rendition) => [
    rendition,
    {
      ...file(`${origin}/pictures/${rendition}/${name}.webp`, RENDITIONS[rendition as Rendition]),
      path: null,
    },
  ]);
  return {
    id: numberOf(name),
    ...file(`${origin}/pictures/${name}.webp`, FULL_SIZE),
    alternativeText,
    caption: null,
    formats: Object.fromEntries(formats),
    previewUrl: null,
    provider: 'local',
    provider_metadata: null,
    createdAt: PUBLISHED,
    updatedAt: PUBLISHED,
  };
}

/** A number that stays the same for a name, where records want a numeric id. */
function numberOf(name: string): number {
  return [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 1_000_003, 7);
}
