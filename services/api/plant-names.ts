import { isHarmless, type Plant, plants } from '../catalogue';
import { safetyOf } from '../catalogue/records';

/** What a text can name. */
export interface Subject {
  /** Whose care texts answer for it. */
  plant?: Plant;
  /** Whether it is safe, in words that name it. */
  verdict?: string;
  isHarmful?: boolean;
}

/** Those that people ask about most, and those whose names hold the name of a plant of ours. */
const POISONOUS = [
  ...['amaryllis', 'asparagus fern', 'azalea', 'bog rosemary', 'bull nettle', 'Christmas rose', 'cyclamen'],
  ...['daffodil', 'desert rose', 'dieffenbachia', 'dumb cane', 'elephant ear', 'foxglove', 'guelder rose'],
  ...['horse nettle', 'Lenten rose', 'lily', 'lily of the valley', 'marsh rosemary', 'monkshood'],
  ...['moss rose', 'nightshade', 'oleander', 'pencil cactus', 'philodendron', 'poison ivy', 'poison oak'],
  ...['rhododendron', 'rose bay', 'rose moss', 'rose of Sharon', 'sago palm', 'strawberry bush'],
  ...['water plantain', 'wild rosemary', 'wisteria', 'yew'],
];

const NAMES = [
  ...POISONOUS.map((name) => {
    const verdict = safetyOf({ toxicTo: 'everybody' }).replace(/^It/, `The **${name}**`);
    return { name, subject: { verdict, isHarmful: true } as Subject };
  }),
  ...plants.flatMap((plant) => {
    const { name, botanicalName, picture } = plant;
    const verdict = safetyOf(plant).replace(/^It/, `**${name}** (*${botanicalName}*)`);
    const subject: Subject = { plant, verdict, isHarmful: !isHarmless(plant) };
    const [genus = ''] = botanicalName.split(' ');
    const names = [name, botanicalName, genus, picture].map((name) => ({ name, subject }));
    const short = name.split(' ').at(-1) ?? '';
    if (/plant|tree|flower/i.test(short)) return names;
    // Palms, ferns and what is sold as cacti like the same care, but some are deadly.
    return [...names, { name: short, subject: /palm|fern|cactus/i.test(short) ? { plant } : subject }];
  }),
]
  .sort((a, b) => b.name.length - a.name.length)
  .map(({ name, subject }) => {
    const words = name.replace(/[- ]/g, '[-\\s]').replace(/y$/, '(?:y|ie)');
    return { pattern: new RegExp(`\\b${words}(?:e?s)?\\b`, 'gi'), subject };
  });

/** What a text names, in its order. The longest name that fits wins: "rosemary plant" is no rose. */
export function findNamed(text: string): Subject[] {
  let rest = text;
  const places = new Map<Subject, number>();
  for (const { pattern, subject } of NAMES) {
    rest = rest.replace(pattern, (name, place) => {
      places.set(subject, Math.min(place, places.get(subject) ?? place));
      return ' '.repeat(name.length);
    });
  }
  return [...places].sort((a, b) => a[1] - b[1]).map(([subject]) => subject);
}

/** Of what was spoken of, "the second one", if there is such a choice in the text and such a plant; else all. */
export function choose(text: string, spokenOf: Subject[]): Subject[] {
  const place = [/\bfirst\b/, /\bsecond\b/, /\bthird\b/, /\blast\b/].findIndex((word) => word.test(text));
  const chosen = place === 3 ? spokenOf.at(-1) : spokenOf[place];
  return chosen ? [chosen] : spokenOf;
}
