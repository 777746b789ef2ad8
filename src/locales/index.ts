import type { TranslationSet } from './en';

/**
 * The languages beside English, by language code. A set is loaded only on a device that speaks its language;
 * English comes with the application, since every set falls back on it.
 */
export const resources: Record<string, () => Promise<TranslationSet>> = {
  cs: async () => (await import('./cs')).csTranslations,
  de: async () => (await import('./de')).deTranslations,
  es: async () => (await import('./es')).esTranslations,
  fr: async () => (await import('./fr')).frTranslations,
  it: async () => (await import('./it')).itTranslations,
  ja: async () => (await import('./ja')).jaTranslations,
  nb: async () => (await import('./nb')).nbTranslations,
  nl: async () => (await import('./nl')).nlTranslations,
  pl: async () => (await import('./pl')).plTranslations,
  pt: async () => (await import('./pt')).ptTranslations,
  sv: async () => (await import('./sv')).svTranslations,
};
