import type { TranslationKey } from '@/core/translations';

/** What a luminosity is worth on the meter, which goes from 0.05 to 1. */
const environments = [
  { min: 500, max: 999, minVal: 0.06, maxVal: 0.3 },
  { min: 1000, max: 4999, minVal: 0.30001, maxVal: 0.6 },
  { min: 5000, max: 10000, minVal: 0.60001, maxVal: 1 },
];

export const DARK = 0.05;

/** Nothing for a luminosity that no environment has. */
export function calculateLightValue(luminosity: number): number | undefined {
  if (luminosity < 500) return DARK;
  const environment = environments.find(({ min, max }) => luminosity >= min && luminosity < max);
  if (!environment) return undefined;
  const { min, max, minVal, maxVal } = environment;
  return minVal + ((maxVal - minVal) * (luminosity - min)) / (max - min);
}

export function parseLightTitle(lightValue = DARK): TranslationKey {
  if (lightValue <= DARK) return 'lightmeter:info.state.dark';
  if (lightValue <= 0.3) return 'lightmeter:info.state.shade';
  if (lightValue <= 0.6) return 'lightmeter:info.state.partSun';
  return 'lightmeter:info.state.fullSun';
}
