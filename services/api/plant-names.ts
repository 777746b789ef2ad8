import { type Plant, plants } from '../catalogue';

/** One message of a chat. */
export interface Remark {
  role: string;
  text: string;
}

export const UNSEEN = "I can't tell the plant from this photo.";

const NAMES = plants
  .flatMap((plant) => {
    const { name, botanicalName, otherNames = [], picture } = plant;
    const [genus = ''] = botanicalName.split(' ');
    const short = name.split(' ').at(-1) ?? '';
    const names = [
      name,
      botanicalName,
      genus,
      picture,
      ...otherNames,
      ...(/plant|tree|flower/i.test(short) ? [] : [short]),
    ];
    return names.map((name) => ({ name, plant }));
  })
  .sort((a, b) => b.name.length - a.name.length)
  .map(({ name, plant }) => {
    const words = `${name.replace(/[- ]/g, '[-\\s]').replace(/y$/, '(?:y|ie)').replace(/us$/, '(?:us|i)')}(?:e?s)?`;
    // "Laurier-rose" is no rose, and "lemon balm" no lemon.
    const end = '(?![\\p{L}-]|(?<=lemon) (?:balm|grass|thyme|verbena))';
    const pattern = new RegExp(`(?<![\\p{L}-])${words}${end}`, 'giu');
    const whole = new RegExp(`^${words}(?: (?:plant|${plant.group})s?)?$`, 'iu');
    return { words, pattern, whole, plant };
  });

/** For patterns that a whole name has to fit into. */
export const ANY_NAME = `(?:${NAMES.map(({ words }) => words).join('|')})`;

/** The plants that a text names, and nothing else: "roses" or "oak tree". Desert roses and tulip trees are others. */
export const findByName = (text: string): Plant[] =>
  NAMES.filter(({ whole }) => whole.test(text)).map(({ plant }) => plant);

/** What a text names, in its order. The longest name that fits wins: "Peace Lily" is no other lily. */
export function findNamed(text: string): Plant[] {
  let rest = text;
  const places = new Map<Plant, number>();
  for (const { pattern, plant } of NAMES) {
    rest = rest.replace(pattern, (name, place) => {
      places.set(plant, Math.min(place, places.get(plant) ?? place));
      return ' '.repeat(name.length);
    });
  }
  return [...places].sort((a, b) => a[1] - b[1]).map(([plant]) => plant);
}

/** Of what was spoken of, "the second one", if there is such a choice in the text and such a plant; else all. */
export function choose(text: string, spokenOf: Plant[]): Plant[] {
  const place = [/\bfirst\b/, /\bsecond\b/, /\bthird\b/, /\blast\b/].findIndex((word) => word.test(text));
  const chosen = place === 3 ? spokenOf.at(-1) : spokenOf[place];
  return chosen ? [chosen] : spokenOf;
}

/** What "it" means: the plants that were spoken of last. */
export function findFormer([latest, ...earlier]: Remark[]): Plant[] {
  if (!latest || latest.text.includes(UNSEEN)) return [];
  // Our advice may compare a plant with others, but it sets off those that it is about.
  const isOurs = latest.role === 'assistant';
  const named = findNamed(isOurs ? (latest.text.match(/\*\*.+?\*\*|^## .+/gm) ?? []).join() : latest.text);
  if (named.length > 0) return named;
  return isOurs ? findFormer(earlier) : choose(latest.text, findFormer(earlier));
}
