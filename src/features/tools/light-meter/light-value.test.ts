/*
 * Checks the meter's values and titles at the edges of its bands and within them. For 750 the
 * value is 0.06 + 0.24 * 250 / 499, about 0.18024.
 */
import { t } from '@/core/translations';
import { calculateLightValue, parseLightTitle } from './light-value';

it.each([
  { luminosity: -5, value: 0.05, title: 'Dark' },
  { luminosity: 499.9, value: 0.05, title: 'Dark' },
  { luminosity: 500, value: 0.06, title: 'Shade' },
  { luminosity: 750, value: 0.18024, title: 'Shade' },
  { luminosity: 1000, value: 0.30001, title: 'Part Sun' },
  { luminosity: 4998, value: 0.59992, title: 'Part Sun' },
  { luminosity: 5000, value: 0.60001, title: 'Full Sun' },
  { luminosity: 9999, value: 0.99992, title: 'Full Sun' },
])('reads $luminosity as $title', ({ luminosity, value, title }) => {
  const lightValue = calculateLightValue(luminosity) ?? Number.NaN;
  expect(lightValue).toBeCloseTo(value, 5);
  expect(t(parseLightTitle(lightValue))).toBe(title);
});

// The upper ends are exclusive, so 999 up to 1000 and 4999 up to 5000 belong to no band, nor does
// 10,000. NaN fails every comparison.
it.each([999, 999.5, 4999, 10_000, Number.NaN])('makes nothing of %p', (luminosity) => {
  expect(calculateLightValue(luminosity)).toBeUndefined();
  expect(t(parseLightTitle(undefined))).toBe('Dark');
});
