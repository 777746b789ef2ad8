/*
 * Turns a harvest plant's record into what its page shows: quick facts, nutrients with a picture,
 * neighbouring plants, and the list of sections worth a badge. The test for a section calls the
 * same helpers that fill the page's blocks, so a badge and its block are judged on the same
 * content.
 */
import { t } from '@/core/translations';
import type { QuickInfoItem } from '../panels/quick-info';
import { HARVEST_DETAIL_SECTIONS, SectionNames } from './constants';
import type { GrowingDimension, HomeHarvestPlantDetail, SimpleContent } from './schemas';

/** A number with its unit, such as "14 days"; without a number there is nothing to tell. */
export function formatDimension(dimension: GrowingDimension | null | undefined) {
  // Compared with null and not tested for truth, because 0 is a real size: 0 with "days" gives "0
  // days".
  if (dimension?.size == null) return undefined;
  // Without a unit the bare number is told: 14 gives "14".
  return dimension.measurement ? `${dimension.size} ${dimension.measurement}` : String(dimension.size);
}

export const quickInfoOf = (plant: HomeHarvestPlantDetail): QuickInfoItem[] => [
  { type: 'water', content: plant.waterNeed },
  { type: 'sun', content: plant.sunRequirement },
  { type: 'season', content: plant.growingSeason },
  { type: 'soil_ph', content: plant.soilPreference },
  { type: 'frost', content: describeFrost(plant.frostTolerance) },
  { type: 'germination', content: formatDimension(plant.germinationTime) },
  { type: 'harvest', content: formatDimension(plant.timeToHarvest) },
];

function describeFrost(isHardy: boolean | null | undefined) {
  // False is an answer, unknown isn't: only null or undefined leaves the fact out.
  if (isHardy == null) return undefined;
  return t(isHardy ? 'harvestDetail:frostTolerance.tolerant' : 'harvestDetail:frostTolerance.notTolerant');
}

/** Nutrients are told in pictures only. */
export const picturedNutrients = ({ nutritions }: HomeHarvestPlantDetail) =>
  nutritions.filter(({ image }) => image?.url);

/**
 * The flag holds for the whole list, so companions and combatants take a call each.
 */
export const neighbours = (plants: SimpleContent[], compatible: boolean) =>
  plants.map(({ name, image, description }) => ({
    compatible,
    plantName: name,
    plantImage: image?.url,
    compatibleText: description,
  }));

/** The sections in which there is something to tell of this plant. */
export function sectionsOf(plant: HomeHarvestPlantDetail) {
  // An empty description still counts as told, while quick info needs at least one content that
  // isn't empty: a sun requirement of '' alone earns no badge. Keyed by section number, so a new
  // section needs an entry here.
  const isTold = {
    [SectionNames.OVERVIEW]: plant.description != null,
    [SectionNames.QUICK_INFO]: quickInfoOf(plant).some(({ content }) => content),
    [SectionNames.VARIETIES]: plant.varieties.length > 0,
    [SectionNames.COMPANION_PLANTS]: plant.companionPlants.length > 0,
    [SectionNames.COMBATIVE_PLANTS]: plant.combativePlants.length > 0,
    [SectionNames.NUTRITION]: picturedNutrients(plant).length > 0,
    [SectionNames.PESTS]: plant.pests.length > 0,
    [SectionNames.DISEASES]: plant.diseases.length > 0,
    [SectionNames.BENEFICIAL_CREATURES]: plant.beneficialCreatures.length > 0,
    [SectionNames.INFO]: plant.contentFields.length > 0,
  };
  return HARVEST_DETAIL_SECTIONS.filter(({ name }) => isTold[name]);
}
