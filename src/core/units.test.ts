/*
 * Checks the rounding of temperatures and of water amounts. The temperature cases each load the
 * units module afresh, as it reads the device's unit only once, at import.
 */
import { convertMlToOz, convertOzToMl } from './units';

// 270.65 K is -2.5°C and shows as -3, since halves go away from zero.
it.each([
  { kelvin: 300, unit: 'celsius', text: '27°C' },
  { kelvin: 273, unit: 'celsius', text: '0°C' },
  { kelvin: 270.65, unit: 'celsius', text: '-3°C' },
  { kelvin: 300, unit: 'fahrenheit', text: '80°F' },
  { kelvin: 255.37, unit: 'fahrenheit', text: '0°F' },
  { kelvin: 300, unit: null, text: undefined },
] as const)('shows $kelvin K to a reader of $unit as $text', ({ kelvin, unit, text }) => {
  // The unit is settled when the application loads.
  jest.isolateModules(() => {
    // Must come before units is required, and inside the same isolated registry, or units would
    // read another phone object.
    require('@/platform/testing/phone').phone.locale.temperatureUnit = unit;
    const { convertKelvinTemperatureValue } = require('./units');
    expect(convertKelvinTemperatureValue(kelvin)).toBe(text);
  });
});

// 8 × 29.5735 is 236.588, so 237; 500 / 29.5735 is about 16.9, so 17.
it('measures water in both units', () => {
  expect(convertOzToMl(8)).toBe(237);
  expect(convertMlToOz(500)).toBe(17);
});
