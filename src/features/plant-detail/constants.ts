/** The pages of the plant detail screen. */
export const PlantDetailPage = {
  PLANT_NOTES: 'plantNotes',
  PLANT_INFO: 'plantInfo',
  CARE_GUIDE: 'careGuide',
} as const;
export type PlantDetailPage = (typeof PlantDetailPage)[keyof typeof PlantDetailPage];
