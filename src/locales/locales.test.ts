import { resources } from '.';
import { enTranslations } from './en';

type Texts = { [level: string]: Texts | string };

function flatten(texts: Texts, path = ''): [path: string, text: string][] {
  return Object.entries(texts).flatMap(([level, found]) =>
    typeof found === 'string' ? [[path + level, found]] : flatten(found, `${path + level}.`),
  );
}

/** The placeholders and tag pairs that a text holds, and any piece of a broken one. */
function marksIn(text: string) {
  const placeholder = /{{\s*(\w+)\s*}}/g;
  const span = /<(\d)>([^<>]+)<\/\1>/g;
  return {
    placeholders: Array.from(text.matchAll(placeholder), ([, name]) => name).sort(),
    tags: Array.from(text.matchAll(span), ([, number]) => number).sort(),
    broken: text
      .replace(placeholder, 'value')
      .replace(span, '$2')
      .match(/[{}]|<\/?\d|\d>/g),
  };
}

const english = Object.fromEntries(flatten(enTranslations));

describe.each(Object.entries({ en: async () => enTranslations, ...resources }))('%s', (_language, load) => {
  it('holds whole texts with the placeholders and tags of the English ones', async () => {
    for (const [path, text] of flatten((await load()) as Texts)) {
      expect({ path, text }).toEqual({ path, text: expect.stringMatching(/\S/) });
      expect({ path, ...marksIn(text) }).toEqual({ path, ...marksIn(english[path] ?? ''), broken: null });
    }
  });
});
