import { choose, findNamed, type Subject } from './plant-names';

/** One message of a chat. */
export interface Remark {
  role: string;
  text: string;
}

const SOMEBODY =
  /\b(?:(?:grand)?(?:child(?:ren)?|kids?|sons?|daughters?)|bab(?:y|ies)|toddlers?|infants?|boys?|girls?|pets?|animals?|cats?|kitt(?:y|ies|ens?)|dogs?|pup(?:s|py|pies)?|rabbits?|bunn(?:y|ies)|hamsters?|guinea pigs?|birds?|parrots?|horses?|goats?|chickens?|tortoises?)\b(?! (?:ears|manure))/;
const DANGER = /\b(?:un)?safe|harm|danger|deadly|worr(?:y|ied)/;
const POISON = /toxi[cn]|poison|\bedible|\beat\b/;
const MISHAP =
  /\b(?:ate|eat(?:s|en|ing)|chew\w*|lick\w*|nibbl\w*|swallow\w*|vomit\w*|threw up|throwing up|in (?:his|her|its|their) mouth)\b/;
const PESTS =
  /\b(?:slugs?|snails?|deer|caterpillars?|bugs?|beetles?|squirrels?|something|what|what's)(?: \w+)? (?:ate|eat|chew|nibbl)\w*/g;

export const isMishap = (text: string) => MISHAP.test(text.replace(PESTS, ''));
export const concernsSafety = (text: string) =>
  [SOMEBODY, DANGER, POISON].some((words) => words.test(text)) || isMishap(text);

export const UNSEEN = "I can't tell the plant from this photo.";
const UNKNOWN = "I can't tell whether that plant is safe.";
const KEEP_AWAY = 'Keep it away from children and pets until you know for sure.';
const NO_OTHER = 'This holds for no other plant: those that look or sound alike can be poisonous.';
const IF_EATEN = 'If any of it was eaten, call a vet or a poison centre right away. They know what to do.';

/** Beside a question on care, a child or "safe" alone asks for no verdict. After a verdict, "and oleander?" does. */
export function asksForVerdict(text: string, asksForCare: boolean, [latest]: Remark[]): boolean {
  if (isMishap(text) || POISON.test(text)) return true;
  if (asksForCare) return DANGER.test(text) && SOMEBODY.test(text);
  const isAfterVerdict = [NO_OTHER, IF_EATEN].some((words) => latest?.text.includes(words));
  const speaksOn = /^(?:and|what about|how about)\b|\b(?:he|she|i do)\b/.test(text);
  return concernsSafety(text) || (isAfterVerdict && (speaksOn || findNamed(text).length > 0));
}

/** Verdicts on the plants that we know, or that we know none, and whom to call. */
export function judge(subjects: Subject[], text: string, isUnseen: boolean): string {
  const judged = subjects.filter(({ verdict }) => verdict);
  const isUnknown = judged.length === 0;
  const isCallDue = isUnknown || isMishap(text) || judged.some(({ isHarmful }) => isHarmful);
  return [
    ...judged.map(({ verdict }) => verdict),
    ...(isUnknown ? [`${isUnseen ? UNSEEN : UNKNOWN} ${KEEP_AWAY}`] : []),
    ...(judged.some(({ isHarmful }) => !isHarmful) ? [NO_OTHER] : []),
    ...(isCallDue ? [IF_EATEN] : []),
  ].join('\n\n');
}

/** "Safe for cats?" is about the plants before, "Is bluebell safe?" about one that we don't know. */
const MEANS_FORMER = new RegExp(
  `\\b(?:it|its|they|them|this|that|these|those|ones?|both|some|any|he|she|i do)\\b|^(?:(?:and|also|what about|how about|for|my|our) )*(?:${[DANGER, POISON, SOMEBODY].map(({ source }) => source).join('|')})`,
);

/** The plants that a question on safety is about. */
export function findJudged(text: string, earlier: Remark[]): Subject[] {
  const named = findNamed(text);
  return named.length > 0 || !MEANS_FORMER.test(text) ? named : choose(text, findFormer(earlier));
}

/** What "it" means: the plants that were spoken of last. */
export function findFormer([latest, ...earlier]: Remark[]): Subject[] {
  if (!latest || latest.text.includes(UNSEEN) || latest.text.includes(UNKNOWN)) return [];
  // Our advice may compare a plant with others, but it sets off those that it is about.
  const isOurs = latest.role === 'assistant';
  const named = findNamed(isOurs ? (latest.text.match(/\*\*.+?\*\*|^## .+/gm) ?? []).join() : latest.text);
  if (named.length > 0) return named;
  return isOurs ? findFormer(earlier) : choose(latest.text, findFormer(earlier));
}
