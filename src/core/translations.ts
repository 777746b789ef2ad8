import { createElement, Fragment, type ReactNode } from 'react';
import { enTranslations, type TranslationSet } from '@/locales/en';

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
type Texts = { [level: string]: Texts | string | undefined };

const activeSet: TranslationSet = {};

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

function fill(text: string, values: Values) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name) => String(values[name] ?? placeholder));
}

/**
 * Tells whether there is a text for a key that was put together at run time, say from what the server sent.
 * `t` shows the path of a key that has none.
 */
export function hasTranslation(key: string): key is TranslationKey {
  return findText(key) !== undefined;
}

/**
 * The text in the language of the device. `count` among the values also chooses between one and many.
 * Call it while drawing or acting, never at the top of a module: the language is not known there yet.
 */
export function t(key: TranslationKey, values: Values = {}): string {
  return richTextPieces(key, [], values).join('');
}

/**
 * A text with numbered tags, to put inside a <Text>: `spans[0]` draws what stands between <0> and </0>, and so on.
 * Values are filled in last, so that a name with brackets or braces in it shows just as its owner typed it.
 */
export function richText(key: TranslationKey, spans: ((text: string) => ReactNode)[], values: Values = {}) {
  return createElement(Fragment, null, ...richTextPieces(key, spans, values));
}

function richTextPieces(key: string, spans: ((text: string) => ReactNode)[], values: Values) {
  const text = findText(key, values.count) ?? key.split(/[:.]/).slice(1).join('.');
  return text.split(/(<\d>.*?<\/\d>)/s).map((piece) => {
    const [, number, content = piece] = piece.match(/^<(\d)>(.*)<\/\d>$/s) ?? [];
    const draw = spans[Number(number)];
    return draw ? draw(fill(content, values)) : fill(content, values);
  });
}
