/** The parts of a harvest plant's page. */
export const SectionNames = {
  OVERVIEW: 0,
  QUICK_INFO: 1,
  VARIETIES: 2,
  COMPANION_PLANTS: 3,
  COMBATIVE_PLANTS: 4,
  NUTRITION: 5,
  PESTS: 6,
  DISEASES: 7,
  BENEFICIAL_CREATURES: 8,
  INFO: 9,
} as const;
/**
 * Shares its name with the constant, so one import serves both as value and as type. Because the
 * object is declared as const, this is the union of the numbers 0 to 9 and not just any number.
 * The overview is 0, which counts as false, so a section has to be compared with === and not
 * tested for truth.
 */
export type SectionNames = (typeof SectionNames)[keyof typeof SectionNames];

/** In the order of the badges that lead to them. */
export const HARVEST_DETAIL_SECTIONS = [
  { name: SectionNames.OVERVIEW, i18nKey: 'harvestDetail:sections.overview' },
  { name: SectionNames.QUICK_INFO, i18nKey: 'harvestDetail:sections.quickInfo' },
  { name: SectionNames.VARIETIES, i18nKey: 'harvestDetail:sections.varieties' },
  { name: SectionNames.COMPANION_PLANTS, i18nKey: 'harvestDetail:sections.companionPlants' },
  { name: SectionNames.COMBATIVE_PLANTS, i18nKey: 'harvestDetail:sections.combativePlants' },
  { name: SectionNames.NUTRITION, i18nKey: 'harvestDetail:sections.nutrition' },
  { name: SectionNames.PESTS, i18nKey: 'harvestDetail:sections.pests' },
  { name: SectionNames.DISEASES, i18nKey: 'harvestDetail:sections.diseases' },
  { name: SectionNames.BENEFICIAL_CREATURES, i18nKey: 'harvestDetail:sections.beneficialCreatures' },
  { name: SectionNames.INFO, i18nKey: 'harvestDetail:sections.info' },
] as const;
