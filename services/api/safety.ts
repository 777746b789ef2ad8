import { isHarmless, type Plant } from '../catalogue';
import { safetyOf } from '../catalogue/records';
import { ANY_NAME } from './plant-names';

/** Beside these no advice on care is due: "Every 5–7 days" could be taken for a dose. */
const HARM =
  /\b(?:eat|ate\b|edib|chew|lick|nibbl|swallow|(?<!\b(?:a|little|something|is|squirrels?|slugs?|snails?|caterpillars?|bugs?) )(?:bit(?:es?|ten|ing)? into|took a bite)|mouth|drink|drank|drunk|teas?\b|tast[ey]|cook|soup|salad|smoothie|(?:in|on|for|decorat\w+) (?:[\w'’]+ ){0,2}(?:cup)?cakes?\b(?! (?:shop|tin))|garnish|(?:on|in) (?:my |our )?food(?![- ](?:grade|safe|garden|forest|container))|smok|eyes?\b|vomit|thr(?:ow(?:s|ing|n)?|ew) up|(?:head|tooth)?aches?\b|stomach|tummy|sore throat|acne|(?:for|on) (?:my|his|her|our) (?:throat|face|hair|scalp|sunburn)\b(?! salon)|pregnan|medicin|can i feed|feed.* to\b|(?:a|my) (?:cold|cough)\b(?! \w)|skin|rash|itch|mushroom|slug pellet|berr(?:y|ies)|danger|deadly|harm|poison)|toxi/i;
/** Sunburn is a plant's own trouble, unless the plant is to help against it. */
const REMEDY = new RegExp(
  `(?:${ANY_NAME}|plants?|herbs?|\\bit) (?:gel |is )?(?:helps? (?:with|against)|good for|for|on) (?:an? )?(?:sun)?burns?\\b`,
  'i',
);
/** "Is it safe to move my orchid?" is about the orchid. */
const SAFE = /\b(?:un)?safe\b(?! to\b)/;
/** Whoever owns a plant or gives it away isn't at risk for that. */
const SOMEBODY =
  /\b(?:s?he|him|her|child(?:ren)?|kids?|sons?|daughters?|toddlers?|(?:my|our|the) baby|babies|pets?|animals?|cats?|kittens?|dogs?|pupp(?:y|ies)|rabbits?|horses?|goats?|tortoises?)\b(?!['’]s| (?:gave|bought|brought) (?:me|us))/;

export const isOnHarm = (text: string) => HARM.test(text) || REMEDY.test(text);
export const asksIfSafe = (text: string) => SAFE.test(text);
export const concernsSafety = (text: string) => isOnHarm(text) || SAFE.test(text) || SOMEBODY.test(text);

export const IF_SWALLOWED =
  'If anything was swallowed or got into an eye, call a poison centre or a vet right away, even if all seems well.';

/** True whatever was asked, and whichever plant, mushroom or powder is meant. */
export const CANT_TELL = `From here I can't tell what may be eaten, touched or left with children and pets. A plant's page says it, if you are sure of the name. Keep what you don't know out of reach.\n\n${IF_SWALLOWED}`;

/** Nothing on the others: who names them may mean a namesake. */
export const warnOf = (plants: Plant[]) =>
  plants
    .filter((plant) => !isHarmless(plant))
    .map((plant) => safetyOf(plant).replace(/^It/, `**${plant.name}** (*${plant.botanicalName}*)`));
