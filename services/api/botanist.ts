import { diseases, isHarmless, type Plant, plants } from '../catalogue';
import { ANY_NAME, choose, findFormer, findNamed, type Remark, UNSEEN } from './plant-names';
import { asksIfSafe, CANT_TELL, concernsSafety, IF_SWALLOWED, isOnHarm, warnOf } from './safety';

/**
 * What a botanist who knows our catalogue by heart would say, in Markdown. He vouches for no plant: from here he can't
 * tell which one is meant. `earlier` holds what was said before, the latest first; `pictured` is the plant on the photo
 * that came with the question, null if it can't be told.
 */
export function adviseOn(question: string, earlier: Remark[], pictured?: Plant | null): string {
  const text = question.toLowerCase().replace(/\bwhat['’]?s\b/g, 'what is');
  const isUnseen = pictured === null;
  const photo = pictured ? [`That looks like **${pictured.name}** (*${pictured.botanicalName}*).`] : [];
  const say = (...parts: string[]) => [...(isUnseen ? [UNSEEN] : photo), ...parts].join('\n\n');
  const named = pictured ? [pictured] : findNamed(text);

  const isSafetyMeant = concernsSafety(text);
  if (pictured === undefined && named.length === 0 && asksForPlants(text))
    return isSafetyMeant ? say(CANT_TELL, recommend(text)) : recommend(text);

  if (ON_EATEN_PLANTS.test(text)) return say(ON_PESTS, ...warnOf(named), IF_SWALLOWED);

  // A child or a pet may be spoken of beside a question on care: "My daughter gave me an orchid. How …"
  const careQuestions = text
    .split(/[.;:!?\n]/)
    .flatMap((sentence) => (concernsSafety(sentence) ? sentence.split(',') : sentence))
    .filter((part) => TENDS.test(part) && isOnCare(part));
  // "What yellow flower is this?" asks for no care, though yellow leaves need it.
  const rest = text.replace(ASKS_NAME, (asked) => (/plant|flower|tree/.test(asked) ? '' : asked));
  const asksForCare = isOnCare(rest);
  if (isOnHarm(text)) return say(...warnOf(named), CANT_TELL);
  if (isSafetyMeant && careQuestions.length === 0) {
    // "My kids want to sow sunflowers" is about care all the same.
    const care = asksForCare && named.length > 0 ? [adviseOnCare(rest, named)] : [];
    return say(...warnOf(named), CANT_TELL, ...care);
  }

  if (named.length === 0 && !asksForCare) {
    if (isUnseen) return say(ANOTHER_TRY, IF_SWALLOWED);
    const courtesy = COURTESIES.find(({ words }) => words.test(text));
    if (courtesy) return courtesy.answer;
    if (!SPEAKS_ON.test(text)) return UNCLEAR;
  }
  // "And how much light?" is about the plant that was spoken of before.
  const subjects = named.length > 0 ? named : chooseAmong(isUnseen ? [] : findFormer(earlier), text);
  if (subjects.length === 0 && !asksForCare) return UNCLEAR;

  const warnings = warnOf(subjects);
  const before = earlier
    .filter(({ role }) => role === 'user')
    .slice(0, 2)
    .map(({ text }) => text)
    .join('\n');
  if (isOnHarm(before) && ASKS_DOSE.test(text)) return say(...warnings, CANT_TELL);

  const advice = adviseOnCare(rest, subjects);
  if (asksIfSafe(text)) return say(advice, ...warnings, CANT_TELL);
  // An emergency may have been told just before, or in a language that nobody here reads.
  const mayBeInNeed = [before, text].some((said) => isOnHarm(said) || OTHER_LANGUAGE.test(said));
  const isUnderstood =
    !mayBeInNeed && advice !== RULE_OF_THUMB && careQuestions.some((part) => !concernsSafety(part));
  if (isUnderstood && (!isSafetyMeant || warnings.length === 0)) return say(advice);
  return say(advice, ...warnings, IF_SWALLOWED);
}

function adviseOnCare(text: string, subjects: Plant[]): string {
  const topics = TOPICS.filter(({ words }) => words.test(text));
  const trouble = diseases.find(({ id }) => id === TROUBLES.find(({ words }) => words.test(text))?.id);
  if (trouble) return treat(trouble, subjects[0]);
  if (subjects.length === 0) return RULE_OF_THUMB;
  if (topics.length === 0) return subjects.map(introduce).join('\n\n');

  const advice = (plant: Plant) => topics.map(({ answer }) => answer(plant)).join('\n\n');
  if (subjects.length === 1) return advice(subjects[0]!);
  return subjects.map((plant) => `## ${plant.name}\n\n${advice(plant)}`).join('\n\n');
}

/** Always the whole message: "My dog ate slugs" and "What is eating my basil? My eyes itch" need another answer. */
const ON_EATEN_PLANTS = new RegExp(
  `^\\P{L}*(?:what is eating|(?:slugs|snails|caterpillars|beetles|bugs) (?:ate|eat|(?:are|keep) eating)) (?:my|our|the) ${ANY_NAME}\\P{L}*$`,
  'iu',
);

/** No bait and no spray: what they protect may be eaten, and who else eats of it is unknown. */
const ON_PESTS = `Look at the plant after dark, with a torch. Wear gloves for all that you pick off.

- **Slugs and snails** leave trails of slime. Collect them in the evening, and water in the morning: dry soil stops them at night.
- **Caterpillars** sit under the leaves, with dark crumbs below them. Pick them off, but don't touch hairy ones: their hairs hurt skin, eyes and lungs. Cut off the leaf instead, and keep children and pets away.
- **Beetles and earwigs** hide by day. Shake them off onto a sheet of paper.

A fine net keeps new ones out. A plant with a few holes grows on all the same.`;

/** "The best soil for herbs" asks for no herbs, nor does "What soil do herbs need?" */
const IN_GENERAL =
  /^(?!.*\b(my|this|the) plant).*\b(which|what|any|good|best|easy|looking for|(?:like|want|need|name|give me) (?:some|an?|one))\b(?:(?!\b(?:for|time|way)\b).)*\b(?<!\bdo(?:es)? (?:\w+ )?)((?:house)?plants?|herbs?|flowers?|succulents?|vegetables?)\b|recommend|suggest/;
/** About a plant that they see and we don't: "What is this?" */
const ASKS_NAME =
  /\b(?:what|which)\b(?! (?:bug|insect|pest|disease))[^,.;:!?]*\b(?:(?:is|are) (?:this|that|it|these|those)(?: (?:\w+ ){0,2}(?:plant|flower|tree)s?)?|do i have|called)\s*(?:[,.!?]|$)|\bidentify\b|\bname (?:of )?(?:this|that|my)\b/;
/** Dutch shares "best", "plant" and "water" with English, so its words for "a", "the", "my" and "has" must tell. */
const OTHER_LANGUAGE = /[^\p{Script=Latin}\P{L}]|\b(?:een|het|mijn|heeft)\b/iu;
const SPEAKS_ON =
  /\b(it|its|this|that|them|they|more|else|why|how|yes|sure|please|first|second|third|last)\b/;
/** After "Can I eat it?" this isn't about water. */
const ASKS_DOSE = /^(?:and |so |but )?how (?:often|much|many)\P{L}*$/u;

const asksForPlants = (text: string) =>
  IN_GENERAL.test(text) &&
  !ASKS_NAME.test(text) &&
  !OTHER_LANGUAGE.test(text) &&
  !isOnHarm(text) &&
  !TROUBLES.some(({ words }) => words.test(text));

/** Of a whole list the first, unless another one is chosen, all are meant or little is asked of each. */
function chooseAmong(spokenOf: Plant[], text: string): Plant[] {
  const chosen = choose(text, spokenOf);
  return chosen.length < 3 || isOnCare(text) || /\b(they|them|all)\b/.test(text)
    ? chosen
    : chosen.slice(0, 1);
}

/** Nothing may come with them: "Hi, mein Sohn hat Efeu gegessen" is no greeting. */
const COURTESIES = [
  {
    words:
      /^(?:(?:no|ok(?:ay)?|got it)\P{L}+)?(?:(?:thanks?|thank you|thx|cheers|great|perfect|a lot|(?:so|very) much|for .{0,9}help)\P{L}*)+$/u,
    answer: 'With pleasure! Come back whenever a leaf looks odd.',
  },
  {
    words: /^(?:hi|hello|hey|good (?:morning|afternoon|evening))(?: there)?\P{L}*$/u,
    answer: 'Hello! Which plant is on your mind today?',
  },
  {
    words: /^(?:(?:hi|hello|hey)\P{L}*)?how are you\P{L}*$/u,
    answer: 'Growing nicely, thank you! And your plants?',
  },
  { words: /^(?:bye|goodbye|good night|see you)\P{L}*$/u, answer: 'Goodbye, and greetings to your plants.' },
  {
    words: ASKS_NAME,
    answer: `Send a photo that shows all of it, close and in good light, and I may know it.\n\n${IF_SWALLOWED}`,
  },
  {
    words: /\b(?:dying|dead|sick|ill|help)\b/,
    answer: `Let's find out what is wrong. Tell me:\n\n- **Leaves:** yellow, brown, limp or spotted?\n- **Soil:** wet or dry, two centimetres down?\n- **Place:** how far from the window?\n\nA photo helps most of all.\n\n${IF_SWALLOWED}`,
  },
];

const UNCLEAR = `I'm not sure that I follow. I can help with watering, light, soil, pests and much more. Tell me the plant's name or send a photo, and describe what you see.\n\n${IF_SWALLOWED}`;

const ANOTHER_TRY = 'Tell me its name, or send a photo that shows all of it, close and in good light.';

const RULE_OF_THUMB = `That depends on the plant. Most houseplants agree on this much:

- **Light:** bright, without the midday sun.
- **Water:** once the top few centimetres of soil are dry.
- **Soil:** loose, in a pot with a hole in the bottom.

Which plant is it? Tell me its name or send a photo.`;

/** What people look for in a plant that they don't have yet. When no plant fits them all, the last is given up first. */
const WISHES: { words: RegExp; wish: string; fits: (plant: Plant) => boolean }[] = [
  {
    words: /dark|shad|low light|north|(?:not?|n['’]?t need|little|without) (?:\w+ )?sun/,
    wish: 'do without direct sun',
    fits: ({ traits }) => traits.light !== 'sun',
  },
  { words: /sun|bright|south|balcon/, wish: 'love the sun', fits: ({ traits }) => traits.light === 'sun' },
  {
    words: /easy|beginner|forget|hard to kill|first/,
    wish: 'are easy to keep',
    fits: ({ traits }) => traits.care === 'easy',
  },
  { words: /small|desk|shelf|tiny/, wish: 'stay small', fits: ({ traits }) => traits.size === 'small' },
  {
    words: /herb|vegetable|kitchen/,
    wish: 'suit a kitchen garden',
    fits: ({ group }) => group === 'kitchen',
  },
];

/** Only harmless ones: nobody knows who lives with those who ask. */
function recommend(text: string): string {
  const wishes = WISHES.filter(({ words }) => words.test(text));
  const wanted = wishes.length > 0 ? wishes : WISHES.filter(({ wish }) => wish === 'are easy to keep');
  const find = () =>
    plants.filter(
      (plant) => isHarmless(plant) && plant.group !== 'weed' && wanted.every(({ fits }) => fits(plant)),
    );
  let fitting = find();
  // Better some of what was asked for than nothing.
  while (fitting.length === 0) {
    wanted.pop();
    fitting = find();
  }
  const wish = wanted.map((one) => one.wish).join(' and ');
  const list = fitting.slice(0, 4).map(({ name, place }) => `- **${name}:** ${lower(place)}.`);
  return `These ${wish}:\n\n${list.join('\n')}\n\nWhich one shall I tell you more about?`;
}

/** What its page tells beyond its care ("every part of it can be eaten") would be wrong for a namesake. */
function introduce({ name, water, light, soil, warmth }: Plant): string {
  return `## ${name}\n\n- **Water:** ${water[1]}\n- **Light:** ${light[1]}\n- **Soil:** ${soil[1]}\n- **Temperature:** ${warmth[1]}`;
}

function treat({ name, signs, treatment, prevention }: (typeof diseases)[number], plant?: Plant): string {
  const water = plant ? `\n\nFor your ${plant.name}, also check the watering: ${plant.water[1]}` : '';
  return `This sounds like **${name.toLowerCase()}**. ${signs}\n\n${treatment}\n\nTo keep it from coming back: ${prevention}${water}`;
}

const isOnCare = (text: string) =>
  CARE.test(text) || [...TOPICS, ...TROUBLES].some(({ words }) => words.test(text));

/** How people speak who tend a plant. A topic alone proves nothing: "We fried the yellow ones", or Dutch "water". */
const TENDS =
  /\b(?:how|when|where|why|which|needs?|best|(?:do|should) i(?! (?:do|feed|give))|can i (?:grow|move|put)|lea(?:f|ves)|tips|spots|aphids|flies|gnats|mites|wilt\w*|droop\w*)\b/;

/** They ask for a plant's care as a whole. */
const CARE =
  /\b(?:do(?:es)? (?:\w+ )?(?:plant|herb|flower|succulent|vegetable)s? need|care (?:for|of)|(?:caring|cared) for|look(?:ing)? after|tips for)\b/;

/** What a question can be about: the words that tell, and the answer from the plant's care texts. */
const TOPICS: { words: RegExp; answer: (plant: Plant) => string }[] = [
  { words: /water|thirst|\bdry|moist/, answer: ({ water }) => `${water[0]}. ${water[1]}` },
  {
    // "Aloe for my digestion, how often?" isn't about water.
    words: /^(?!.*(?:water|\b(?:for|against|on my)\b)).*how often\P{L}*$/u,
    answer: ({ water }) => `**Water:** ${lower(water[0])}. ${water[1]}`,
  },
  {
    words: /\b(?:sun)?light|\bsun(?!day)|shade|window|dark/,
    answer: ({ light, place }) => `${light[0]}. ${light[1]} A good place: ${lower(place)}.`,
  },
  {
    words: /soil|\bpots?\b|repot|drain|fertili[sz](?:e|ing)|\bfeed/,
    answer: ({ soil }) => `${soil[0]}. ${soil[1]}`,
  },
  { words: /prun|trim|cut back|harvest/, answer: ({ use }) => use },
  {
    words: /temperature|cold|warm|frost|winter|humid|\bmist(?:ing)?\b/,
    answer: ({ warmth }) => `${warmth[0]}. ${warmth[1]}`,
  },
  { words: /propagat|cutting|multipl|seed|\bsow|divid/, answer: ({ propagation }) => propagation },
  {
    words: /brown|crisp/,
    answer: ({ water, warmth }) =>
      `Brown, crisp tips mostly come from **dry air** or **dry soil**, sometimes from too much fertiliser.\n\n- **Water:** ${water[1]}\n- **Air:** ${warmth[1]}\n\nBrown tips don't turn green again. Cut them off along the shape of the leaf, and watch the new ones.`,
  },
  {
    words: /yellow|wilt|droop|limp/,
    answer: ({ water }) =>
      `Feel the soil first. If it is dry, the plant is thirsty. ${water[1]}\n\nIf it is wet, the roots lack air. Let the soil dry; if that does not help, take the plant out, cut off soft, brown roots and pot it into fresh soil.`,
  },
];

const TROUBLES: { words: RegExp; id: number }[] = [
  { words: /mildew|white (powder|dust|film)/, id: 201 },
  { words: /root rot|rotten|mushy|soggy/, id: 202 },
  { words: /(brown|black) spot|leaf spot/, id: 203 },
  { words: /\brust|orange dot/, id: 204 },
  { words: /blight/, id: 205 },
  { words: /spider mite|\bwebs?\b|webbing/, id: 206 },
  { words: /aphid|greenfly/, id: 207 },
  { words: /mealy|cotton/, id: 208 },
  { words: /scale insect|brown bump|sticky/, id: 209 },
  { words: /gnat|(?:small|little|tiny|black|fruit) flies/, id: 210 },
  { words: /sunburn|scorch|burnt/, id: 211 },
  { words: /green veins|\biron/, id: 212 },
];

function lower(text: string): string {
  return text.charAt(0).toLowerCase() + text.slice(1);
}
