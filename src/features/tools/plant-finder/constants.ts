/**
 * Tells apart the three ways in which credit can stop a search.
 */
export const PlantFinderErrorCodes = {
  NO_CREDIT_DATA: 'no_credit_data',
  NO_PLANT_FINDER_CREDIT_DATA: 'no_plant_finder_credit_data',
  NOT_ENOUGH_PLANT_FINDER_CREDIT: 'not_enough_plant_finder_credit',
} as const;
