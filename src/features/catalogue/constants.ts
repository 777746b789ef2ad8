/** The pages of the plant detail screen. */
export const PlantDetailPage = {
  PLANT_NOTES: 'plantNotes',
  PLANT_INFO: 'plantInfo',
  CARE_GUIDE: 'careGuide',
} as const;
export type PlantDetailPage = (typeof PlantDetailPage)[keyof typeof PlantDetailPage];

/** The parts of the info page that the badges above it lead to. */
export const SectionNames = { OVERVIEW: 0, REQUIREMENTS: 1, CULTURE: 2, FAQ: 3, ARTICLES: 4 } as const;
export type SectionNames = (typeof SectionNames)[keyof typeof SectionNames];

export const plantDetailSections = [
  { name: SectionNames.OVERVIEW, i18nKey: 'plantDetail:sections.overview' },
  { name: SectionNames.REQUIREMENTS, i18nKey: 'plantDetail:sections.requirements' },
  { name: SectionNames.CULTURE, i18nKey: 'plantDetail:sections.culture' },
  { name: SectionNames.FAQ, i18nKey: 'plantDetail:sections.faq' },
  { name: SectionNames.ARTICLES, i18nKey: 'plantDetail:sections.articles' },
] as const;
