import { createElement, Fragment, type ReactNode } from 'react';
import { resources } from '@/locales';
import { enTranslations, type TranslationSet } from '@/locales/en';
import { getLocale, setPageLanguage } from '@/platform/locale';
import { dispatch } from './app-store';
import { setLanguage } from './settings-slice';

type Path<Level> = {
  [Key in keyof Level & (string | number)]: Level[Key] extends string
    ? Key
    : `${Key}${'.' | ':'}${Path<Level[Key]>}`;
}[keyof Level & (string | number)];

/** Where a text stands: 'myGarden:tabs.tasks'. ":" between the later levels means the same as ".". */
export type TranslationKey = {
  [Namespace in keyof typeof enTranslations]: `${Namespace}:${Path<(typeof enTranslations)[Namespace]>}`;
}[keyof typeof enTranslations];

type Values = Record<string, string | number>;
type DrawSpan = (text: string) => ReactNode;

/** The device's language, also for requests and dates. One that we have no texts in shows English. */
export const lng = getLocale().languageCode ?? 'en';

let activeSet: TranslationSet = {};

/** To be awaited before the first screen. The language then stays until the application starts again. */
export async function initTranslations() {
  dispatch(setLanguage(lng));
  try {
    activeSet = (await resources[lng]?.()) ?? {};
    setPageLanguage(lng in resources ? lng : 'en');
  } catch (error) {
    // A browser may fail to fetch the set. English is at hand, and better than no application.
    console.error('Error loading translations:', error);
  }
}

/**
 * The text in the device's language. A `count` among the values also chooses between one and many.
 * Call it while drawing or acting, never at the top of a module: the language is not loaded there yet.
 */
export function t(key: TranslationKey, values?: Values) {
  return piecesOf(key, [], values).join('');
}

/**
 * A text with numbered tags, to put inside a <Text>: `spans[0]` draws what stands between <0> and </0>, and so on.
 */
export function richText(key: TranslationKey, spans: DrawSpan[], values?: Values) {
  return createElement(Fragment, null, ...piecesOf(key, spans, values));
}

/** For keys put together from what the server sends: `t` shows the path of a key that has no text. */
export function hasTranslation(key: string): key is TranslationKey {
  return findText(key) !== undefined;
}

function piecesOf(key: string, spans: DrawSpan[], values: Values = {}) {
  const text = findText(key, values.count) ?? key.split(/[:.]/).slice(1).join('.');
  return text.split(/(<\d>.*?<\/\d>)/s).map((piece) => {
    const [, number, content = piece] = piece.match(/^<(\d)>(.*)<\/\d>$/s) ?? [];
    // Filled in last, so that a name with brackets or braces in it shows just as its owner typed it.
    const filled = content.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name) =>
      String(values[name] ?? placeholder),
    );
    return spans[Number(number)]?.(filled) ?? filled;
  });
}

type Texts = { [level: string]: Texts | string | undefined };

function findText(key: string, count: string | number = 1) {
  const keys = count === 1 ? [key] : [`${key}_plural`, key];
  for (const set of [activeSet, enTranslations]) {
    for (const candidate of keys) {
      let found: Texts[string] = set;
      for (const level of candidate.split(/[:.]/)) {
        found = typeof found === 'object' ? found[level] : undefined;
      }
      if (typeof found === 'string') return found;
    }
  }
}
