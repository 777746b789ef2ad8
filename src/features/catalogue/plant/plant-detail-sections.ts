/*
 * Picks the sections offered for navigation, in the order of plantDetailSections. Each is judged
 * by the plant's content, except the articles, which are offered for any plant.
 */
import { plantDetailSections, SectionNames } from '../constants';
import type { PlantDetailContent } from './schemas';

/**
 * False for null, undefined and an empty list alike, so a section without entries isn't offered.
 */
const hasItems = (list: unknown) => Array.isArray(list) && list.length > 0;

/** The sections that this plant has something to say in. */
export function getPlantDetailSections({
  overview,
  info,
  careRequirements,
  details,
  faq,
}: PlantDetailContent) {
  const isShown = {
    [SectionNames.OVERVIEW]: overview !== null && hasItems(info),
    [SectionNames.REQUIREMENTS]: hasItems(careRequirements),
    [SectionNames.CULTURE]: hasItems(details),
    [SectionNames.FAQ]: hasItems(faq),
    [SectionNames.ARTICLES]: true,
  };
  return plantDetailSections.filter(({ name }) => isShown[name]);
}
