import { getLocales } from 'expo-localization';

export interface Locale {
  languageCode: string | null;
  regionCode: string | null;
  temperatureUnit: 'celsius' | 'fahrenheit' | null;
}

/** The first of the locales that the user prefers. */
export function getLocale(): Locale {
  const [locale] = getLocales();
  return {
    languageCode: locale?.languageCode ?? null,
    regionCode: locale?.regionCode ?? null,
    temperatureUnit: locale?.temperatureUnit ?? null,
  };
}

/** Phones go by the system's own language. */
export function setPageLanguage(_languageCode: string) {}
