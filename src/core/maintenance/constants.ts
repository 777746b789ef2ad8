import { ACCOUNT_PATHNAMES } from '@/features/account/constants';
import { IdentificationErrorCodes } from '@/features/identification/constants';
import { MyGardenErrorCodes } from '@/features/my-garden/constants';
import { ALL_ONBOARDING_PATHNAMES } from '@/features/onboarding/constants';
import { PlantFinderErrorCodes } from '@/features/tools/plant-finder/constants';
import { WaterCalculatorErrorCodes } from '@/features/tools/water-calculator/constants';

/** Where maintenance mode is neither switched on nor shown. */
export const EXCLUDED_PATHNAMES: ReadonlySet<string> = new Set([
  ...ALL_ONBOARDING_PATHNAMES,
  ...ACCOUNT_PATHNAMES,
]);

/** Failures that the features explain to the user themselves. */
export const IGNORED_ERROR_CODES: readonly unknown[] = [
  PlantFinderErrorCodes.NO_CREDIT_DATA,
  IdentificationErrorCodes.NO_IDENTIFICATION_DATA,
  PlantFinderErrorCodes.NO_PLANT_FINDER_CREDIT_DATA,
  MyGardenErrorCodes.GARDEN_GROUP_SAVE_LIMIT_REACHED,
  PlantFinderErrorCodes.NOT_ENOUGH_PLANT_FINDER_CREDIT,
  WaterCalculatorErrorCodes.NOT_ENOUGH_WATER_CALCULATION_CREDIT,
  IdentificationErrorCodes.PREMIUM_OFFLINE_IDENTIFICATION_LIMIT_REACHED,
];
