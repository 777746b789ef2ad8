import { type Plant, plants } from '../catalogue';

/** The plants that a text names, in its order. The longest name that fits wins: "rosemary plant" is no rose. */
export function findNamed(text: string): Plant[] {
  let rest = text;
  const found = new Map<Plant, number>();
  for (const { name, plant } of NAMES) {
    const place = rest.search(new RegExp(`\\b${name}(e?s)?\\b`, 'i'));
    if (place < 0) continue;
    if (!found.has(plant)) found.set(plant, place);
    rest = rest.slice(0, place) + ' '.repeat(name.length) + rest.slice(place + name.length);
  }
  return [...found].sort((a, b) => a[1] - b[1]).map(([plant]) => plant);
}

const NAMES = plants
  .flatMap((plant) => {
    const [genus = ''] = plant.botanicalName.split(' ');
    const lastWord = plant.name.split(' ').at(-1) ?? '';
    const short = /plant|tree|flower/i.test(lastWord) ? [] : [lastWord];
    const common = plant.picture.replaceAll('-', ' ');
    return [plant.name, plant.botanicalName, genus, common, ...short].map((name) => ({ plant, name }));
  })
  .sort((a, b) => b.name.length - a.name.length);

/** Of the plants that were spoken of, "the second one", if there is such a choice in the text and such a plant. */
export function choose(text: string, spokenOf: Plant[]): Plant[] | undefined {
  const place = [/\bfirst\b/, /\bsecond\b/, /\bthird\b/, /\blast\b/].findIndex((word) => word.test(text));
  if (place >= 0) return place === 3 ? spokenOf.slice(-1) : spokenOf.slice(place, place + 1);
}
