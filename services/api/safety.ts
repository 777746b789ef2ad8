import { type Plant, plants } from '../catalogue';
import { safetyOf } from '../catalogue/records';
import { CHILDREN_AND_PETS, FAMILIAR, FAMILIAR_IN_CARE, plainly } from './familiar-words';
import { choose } from './plant-names';

/** One message of a chat. */
export interface Remark {
  role: string;
  text: string;
}

/** The plants that a text is about, as far as we know them. */
interface Subjects {
  known: Plant[];
  hasOthers: boolean;
}

const UNKNOWN: Subjects = { known: [], hasOthers: true };

export const HARM =
  /toxi[cn]|poison|\bsafe|\bedible|\b(?:i|we|you|he|she|they|to)(?: \w+)? (?:eat|ate|eaten|swallow|swallowed)\b/;
const SOMEBODY = new RegExp(`\\b(?:${CHILDREN_AND_PETS})\\b(?! (?:ears|manure))`);

export const concernsSafety = (text: string) => HARM.test(text) || SOMEBODY.test(text);

export const UNSEEN = "I can't tell the plant from this photo.";
const IF_EATEN = 'If any of it was eaten, call a vet or a poison centre right away. They know what to do.';

/** Speaks by name of the plants that are surely meant, and warns of any other. */
export function adviseOnSafety(question: string, earlier: Remark[], pictured?: Plant | null) {
  const { known, hasOthers } = findSubjects(question, earlier, pictured);
  const verdicts = known.map((plant) => `**${plant.name}:** ${safetyOf(plant)}`);
  if (hasOthers) {
    const unknown = known.length > 0 ? 'any other plant' : 'that plant';
    const doubt = pictured === null ? UNSEEN : `I can't tell whether ${unknown} is safe.`;
    verdicts.push(`${doubt} Keep it away from children and pets until you know for sure.`);
  }
  if (hasOthers || known.some(({ toxicTo }) => toxicTo)) verdicts.push(IF_EATEN);
  return { answer: verdicts.join('\n\n'), isKnown: known.length > 0 };
}

function findSubjects(question: string, earlier: Remark[], pictured?: Plant | null): Subjects {
  if (pictured === null) return UNKNOWN;
  const asked = read(question, false);
  if (pictured) return { known: [...new Set([pictured, ...asked.known])], hasOthers: asked.hasOthers };
  return asked.known.length > 0 || asked.hasOthers ? asked : chosenFrom(spokenOf(earlier), question);
}

/** What "it" means: the plants that were spoken of last. */
function spokenOf([latest, ...earlier]: Remark[]): Subjects {
  if (!latest) return UNKNOWN;
  if (latest.role === 'assistant') {
    if (latest.text.startsWith(UNSEEN)) return UNKNOWN;
    const shown = [...latest.text.matchAll(/^(?:- |That looks like )\*\*(.+?):?\*\*/gm)].map(
      ([, name]) => name,
    );
    const known = plants.filter(({ name }) => shown.includes(name));
    return known.length > 0 ? { known, hasOthers: false } : spokenOf(earlier);
  }
  const said = read(latest.text, true);
  return said.known.length > 0 || said.hasOthers ? said : chosenFrom(spokenOf(earlier), latest.text);
}

function chosenFrom(subjects: Subjects, text: string): Subjects {
  const chosen = choose(text, subjects.known);
  if (!chosen) return subjects;
  // Of "an oleander and an orchid", the first one isn't the orchid.
  return subjects.hasOthers || chosen.length === 0 ? UNKNOWN : { known: chosen, hasOthers: false };
}

/** What a text names, in its order. Beside a plant that we know, the words of care aren't taken for another one. */
function read(text: string, isInCare: boolean): Subjects {
  const places = new Map<Plant, number>();
  let rest = simplify(text);
  for (const { plant, pattern } of PLAIN_NAMES) {
    rest = rest.replace(pattern, (name, place) => {
      places.set(plant, place);
      return '§'.repeat(name.length);
    });
  }
  const known = [...places].sort((a, b) => a[1] - b[1]).map(([plant]) => plant);
  const familiar = isInCare || known.length > 0 ? FAMILIAR_IN_CARE : FAMILIAR;
  return { known, hasOthers: /\p{L}/u.test(rest.replace(familiar, '')) };
}

/** Short names that mean one plant, or several that are alike. A palm, a fern or a lily can be harmless or deadly. */
const SHORT_NAMES = [
  ['orchid', 'moth-orchid'],
  ['rose bush', 'rose'],
  ['aloe', 'aloe-vera'],
  ['ivy', 'english-ivy'],
  ['lemon', 'lemon-tree'],
];

const PLAIN_NAMES = plants
  .flatMap((plant) => {
    const short = SHORT_NAMES.flatMap(([name = '', picture]) => (picture === plant.picture ? name : []));
    return [plant.name, plant.botanicalName, plant.picture, ...short].map((name) => ({ plant, name }));
  })
  .sort((a, b) => b.name.length - a.name.length)
  .map(({ plant, name }) => ({ plant, pattern: plainly(simplify(name)) }));

/** Without what an apostrophe adds: "it's", "my dog's". */
function simplify(text: string): string {
  return text
    .toLowerCase()
    .replace(/(?<=\p{L})['’]\p{L}*/gu, '')
    .replace(/[-\s]+/g, ' ');
}
