import { getPhoneAnswers } from './browser/phone-answers';

export interface Locale {
  languageCode: string | null;
  regionCode: string | null;
  temperatureUnit: 'celsius' | 'fahrenheit' | null;
}

const FAHRENHEIT_REGIONS = ['US', 'BS', 'BZ', 'KY', 'PW', 'PR', 'GU', 'VI', 'LR', 'FM', 'MH'];

/** The first of the locales that the user prefers. */
export function getLocale(): Locale {
  const { language, region } = parseTag(navigator.language);
  const usual = region && FAHRENHEIT_REGIONS.includes(region) ? 'fahrenheit' : 'celsius';
  const { temperatureUnit = usual } = getPhoneAnswers();
  return { languageCode: language ?? null, regionCode: region ?? null, temperatureUnit };
}

/** Some systems name their language in a form of their own, "en-US@posix", which `Intl` refuses. */
function parseTag(tag: string): { language?: string; region?: string } {
  try {
    return new Intl.Locale(tag.replace(/[@.].*$/, '').replaceAll('_', '-'));
  } catch {
    return {};
  }
}

/** Screen readers pronounce the page by it, and Chinese and Japanese share letters that they draw differently. */
export function setPageLanguage(languageCode: string) {
  document.documentElement.lang = languageCode;
  // Japanese has no blanks to break lines at: without this, a line may end in the middle of a word.
  document.documentElement.style.setProperty('word-break', 'auto-phrase');
}
