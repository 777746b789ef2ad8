import type { Category, Tag } from '.';
import type { Disease } from './diseases';
import type { HarvestPlant } from './harvest';
import { media, published } from './media';
import type { Mushroom } from './mushrooms';
import type { Article, Tip } from './reading';
import type { Plant } from './types';

/** Turns the catalogue's own notation into the records that the application reads. */

const record = { ...published, locale: 'en' };

export function summarizePlant(plant: Plant, origin: string) {
  const { id, name, botanicalName, picture, toxicTo, featured } = plant;
  return {
    id,
    name,
    botanicalName,
    ...record,
    poisonousToHumans: toxicTo === 'everybody',
    poisonousToAnimals: toxicTo !== undefined,
    featured: featured !== undefined,
    featuredLabel: typeof featured === 'string' ? featured : null,
    thumbnail: media(picture, name, origin),
  };
}

export function describePlant(plant: Plant, origin: string) {
  const { id, name, picture, water, light, soil, warmth } = plant;
  return {
    ...summarizePlant(plant, origin),
    images: [media(`${picture}-2`, name, origin)],
    data: items(id, [
      ['overview', 'Overview', plant.overview],
      ['water', 'Water', water[1]],
      ['light', 'Light', light[1]],
      ['soil', 'Soil', soil[1]],
      ['temperature', 'Temperature', warmth[1]],
      ['propagation', 'Propagation', plant.propagation],
    ]),
    careRequirements: items(id, [
      ['water', 'Water', water[0]],
      ['temperature', 'Temperature', warmth[0]],
      ['sunlight', 'Sunlight', light[0]],
      ['soil', 'Soil', soil[0]],
      ['location', 'Best place', plant.place],
    ]),
    details: items(id, [
      ['name-story', 'Name and Story', plant.story],
      ['garden-use', 'In Home and Garden', plant.use],
      ['interesting-facts', 'Did You Know?', plant.fact],
    ]),
    faq: questions(plant).map(([question, description], index) => ({
      id: id * 100 + index,
      question,
      description,
    })),
    scientificClassification: {
      id,
      order: plant.order,
      genus: plant.botanicalName.split(' ')[0],
      family: plant.family,
      class: plant.class ?? (MONOCOTS.includes(plant.order) ? 'Liliopsida' : 'Magnoliopsida'),
      phylum: 'Tracheophyta',
    },
  };
}

const MONOCOTS = ['Alismatales', 'Arecales', 'Asparagales', 'Liliales', 'Zingiberales'];

/** Answers "Is it safe?" as well as "Is it poisonous?", so it begins with neither yes nor no, but always with "It". */
export function safetyOf({ toxicTo, caution }: Pick<Plant, 'toxicTo' | 'caution'>): string {
  if (caution) return caution;
  if (toxicTo === 'everybody')
    return 'It is poisonous to people and pets when eaten, and its sap may hurt skin and eyes. Keep it out of their reach.';
  if (toxicTo === 'animals') return 'It can make cats and dogs ill, so keep it away from them.';
  return 'It is not known to be harmful to people, cats or dogs. Nibbling may still upset a small stomach.';
}

function questions(plant: Plant): [string, string][] {
  const { name, water, light, propagation } = plant;
  return [
    [`How often should I water my ${name}?`, `${water[0]}. ${water[1]}`],
    [`How much light does my ${name} need?`, `${light[0]}. ${light[1]}`],
    [`Is the ${name} safe for children and pets?`, safetyOf(plant)],
    [`How do I grow more of them?`, propagation],
  ];
}

export function describeDisease(disease: Disease, origin: string) {
  const { id, name, picture, featured = false } = disease;
  return {
    id,
    name,
    featured,
    ...record,
    // The detail page shows every rendition as a picture of its own, so there is one.
    thumbnail: { ...media(picture, name, origin, ['large']), name: disease.cause },
    profile: items(id, [
      ['overview', 'Overview', disease.overview],
      ['signs', 'Signs', disease.signs],
      ['treatment', 'Treatment', disease.treatment],
      ['prevention', 'Prevention', disease.prevention],
    ]).map((item) => ({ ...item, images: [] })),
  };
}

export function describeMushroom(mushroom: Mushroom, origin: string) {
  const { id, name, botanicalName, picture, safety, description } = mushroom;
  return {
    id,
    name,
    botanicalName,
    ...record,
    description,
    thumbnail: media(picture, name, origin),
    images: [media(picture, name, origin), media(`${picture}-2`, name, origin)],
    isEdible: safety === 'edible',
    isPoisonous: safety !== 'edible',
    isDeadly: safety === 'deadly',
    lookAlike: null,
    characteristics: [
      { name: 'mushroomCapShape', title: 'Cap Shape', content: mushroom.cap },
      { name: 'hymeniumType', title: 'Hymenium Type', content: mushroom.underside },
      { name: 'hymeniumAttachment', title: 'Hymenium Attachment', content: mushroom.attachment },
      { name: 'stipeCharacter', title: 'Stipe Character', content: mushroom.stem },
      { name: 'sporePrintColor', title: 'Spore Print Color', content: mushroom.spores },
      { name: 'mushroomEcologicalType', title: 'Ecological Type', content: mushroom.life },
    ].map((characteristic, index) => ({ id: id * 10 + index, ...characteristic })),
  };
}

export function describeCategory({ id, name, title, picture }: Category, origin: string) {
  return { id, name, title, rank: id, ...record, image: media(picture, title, origin) };
}

export function describeArticle({ picture, ...article }: Article, origin: string) {
  return { ...article, ...record, thumbnail: media(picture, article.title, origin) };
}

export function describeTip({ picture, ...tip }: Tip, origin: string) {
  return { ...tip, key: picture, ...record, image: media(picture, tip.title, origin) };
}

export function describeTag({ key, title, multiSelect, values }: Tag, index: number, origin: string) {
  return {
    id: index + 1,
    key,
    title,
    multiSelect,
    ...record,
    createdAt: orderedTime(index),
    tagValues: values.map((value, position) => describeTagValue(value, position, origin)),
  };
}

export function describeTagValue(
  { key, title, picture }: Tag['values'][number],
  index: number,
  origin: string,
) {
  return {
    id: key,
    key,
    title,
    ...record,
    createdAt: orderedTime(index),
    image: picture ? media(picture, title, origin) : null,
  };
}

/** The application puts tags and their values in the order in which they were made. */
function orderedTime(index: number): string {
  return new Date(Date.parse(published.createdAt) + index * 60_000).toISOString();
}

export function summarizeHarvest({ id, name, category, picture }: HarvestPlant, origin: string) {
  const thumbnail = media(picture.replace('harvest', 'cut'), name, origin);
  const categoryImage = media(`cut-${category.toLowerCase()}`, category, origin);
  return { id, name, category, thumbnail, categoryImage };
}

export function describeHarvest(plant: HarvestPlant, origin: string) {
  const image = media(plant.picture, plant.name, origin);
  const dimension = ([size, measurement]: [number, string], id: number) => ({ id, size, measurement });
  const entries = (list: HarvestPlant['pests']) =>
    list.map(([name, description, picture], index) => ({
      id: index + 1,
      title: name,
      name,
      description,
      image: media(picture, name, origin),
    }));
  return {
    ...summarizeHarvest(plant, origin),
    plantImage: image,
    images: [image],
    ...record,
    botanicalName: plant.botanicalName,
    description: plant.description,
    sunRequirement: plant.sun,
    waterNeed: plant.water,
    growingSeason: plant.season,
    frostTolerance: plant.isHardy,
    soilPreference: plant.soil,
    germinationTime: dimension(plant.germination, 1),
    timeToHarvest: dimension(plant.harvest, 2),
    spacing: dimension(plant.spacing, 3),
    plantingDepth: dimension(plant.depth, 4),
    matureHeight: dimension(plant.height, 5),
    varieties: entries(plant.varieties),
    companionPlants: entries(plant.companions),
    combativePlants: entries(plant.rivals),
    nutritions: entries(plant.nutrients),
    pests: entries(plant.pests),
    diseases: entries(plant.diseases),
    beneficialCreatures: entries(plant.helpers),
    contentFields: [
      { id: 1, name: 'Sowing and Planting', description: plant.sowing },
      { id: 2, name: 'Harvest', description: plant.picking },
    ],
  };
}

function items(id: number, list: [name: string, title: string, description: string][]) {
  return list.map(([name, title, description], index) => ({ id: id * 10 + index, name, title, description }));
}
