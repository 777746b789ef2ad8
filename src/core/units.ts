import { getLocale } from '@/platform/locale';

const MILLILITRES_PER_OUNCE = 29.5735;
const CENTIMETRES_PER_INCH = 2.54;
const { temperatureUnit } = getLocale();

/** Halves go away from zero, and there is no negative zero. */
const round = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) + 0;

/** The temperature as the device's owner reads it; nothing when the device prefers no unit. */
export function convertKelvinTemperatureValue(kelvin: number): string | undefined {
  if (temperatureUnit === 'celsius') return `${round(kelvin - 273.15)}°C`;
  if (temperatureUnit === 'fahrenheit') return `${round(kelvin * 1.8 - 459.67)}°F`;
}

export const convertOzToMl = (ounces: number) => round(ounces * MILLILITRES_PER_OUNCE);
export const convertMlToOz = (millilitres: number) => round(millilitres / MILLILITRES_PER_OUNCE);
export const convertInToCm = (inches: number) => round(inches * CENTIMETRES_PER_INCH);
export const convertCmToIn = (centimetres: number) => round(centimetres / CENTIMETRES_PER_INCH);
