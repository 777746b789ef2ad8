import { diseases, isHarmless, type Plant, plants } from '../catalogue';
import { choose, findNamed, type Subject } from './plant-names';
import {
  asksForVerdict,
  concernsSafety,
  findFormer,
  findJudged,
  isMishap,
  judge,
  type Remark,
  UNSEEN,
} from './safety';

/**
 * What a botanist who knows our catalogue by heart would say, in Markdown. `earlier` holds what was said before, the
 * latest first; `pictured` is the plant on the photo that came with the question, null if it can't be told.
 */
export function adviseOn(question: string, earlier: Remark[], pictured?: Plant | null): string {
  const text = question.toLowerCase();
  if (pictured === undefined && asksForPlants(text)) return recommend(text, earlier);

  const isUnseen = pictured === null;
  const opening = pictured ? `That looks like **${pictured.name}** (*${pictured.botanicalName}*).\n\n` : '';
  const named = findNamed(pictured?.name ?? text);
  const hasTopic = [...TOPICS, ...TROUBLES].some(({ words }) => words.test(text));
  const asksForCare = hasTopic || CARE.test(text);

  if (asksForVerdict(text, asksForCare, earlier)) {
    const subjects = isUnseen ? [] : pictured ? named : findJudged(text, earlier);
    const verdict = judge(subjects, text, isUnseen);
    // What to do after a mishap isn't to be lost among advice on light and water.
    const isCareDue = asksForCare && !isMishap(text) && subjects.some(({ plant }) => plant);
    return opening + (isCareDue ? `${verdict}\n\n${adviseOnCare(text, subjects)}` : verdict);
  }

  if (named.length === 0 && !asksForCare) {
    if (isUnseen) return `${UNSEEN} ${ANOTHER_TRY}`;
    const courtesy = COURTESIES.find(({ words }) => words.test(text));
    if (courtesy) return courtesy.answer;
    if (!SPEAKS_ON.test(text)) return UNCLEAR;
  }
  // "And how much light?" is about the plant that was spoken of before.
  const subjects = named.length > 0 ? named : chooseAmong(isUnseen ? [] : findFormer(earlier), text);
  if (subjects.length === 0 && !asksForCare) return UNCLEAR;
  // An introduction also reaches those who ask for a verdict in another language.
  const isWarningDue = !hasTopic || concernsSafety(text);
  const warnings = subjects.flatMap(({ verdict, isHarmful }) =>
    isWarningDue && isHarmful && verdict ? verdict : [],
  );
  const advice = [adviseOnCare(text, subjects), ...warnings].join('\n\n');
  return isUnseen ? `${UNSEEN}\n\n${advice}` : opening + advice;
}

function adviseOnCare(text: string, subjects: Subject[]): string {
  const topics = TOPICS.filter(({ words }) => words.test(text));
  const trouble = diseases.find(({ id }) => id === TROUBLES.find(({ words }) => words.test(text))?.id);
  const known = subjects.flatMap(({ plant }) => plant ?? []);
  if (trouble) return treat(trouble, known[0]);
  if (known.length === 0) return subjects.length > 0 ? RULE_OF_THUMB : `${RULE_OF_THUMB}\n\n${WHICH_ONE}`;
  if (topics.length === 0) return known.map(introduce).join('\n\n');

  const advice = (plant: Plant) => topics.map(({ answer }) => answer(plant)).join('\n\n');
  if (known.length === 1) return advice(known[0]!);
  return known.map((plant) => `## ${plant.name}\n\n${advice(plant)}`).join('\n\n');
}

const IN_GENERAL =
  /^(?!.*\b(my|this|the) plant).*\b(which|what|any|some|good|best|easy|looking for)\b.*\b((?:house)?plants?|herbs?|flowers?|succulents?|vegetables?)\b|recommend|suggest/;
/** "Is this a good plant for a home with a dog?" is no wish for other plants. */
const ON_ONE_PLANT =
  /(?:^|[,.;:!?\n]|\b(?:and|but|so))\s*(?:is|are|was|does|do|can|will|would|could|what about|how about)\s+(?!there|any|some|you|we|i\b)/;
const SPEAKS_ON =
  /\b(it|its|this|that|them|they|more|else|why|how|yes|sure|please|first|second|third|last)\b/;

const asksForPlants = (text: string) =>
  IN_GENERAL.test(text) &&
  findNamed(text).length === 0 &&
  !TROUBLES.some(({ words }) => words.test(text)) &&
  !isMishap(text) &&
  !(concernsSafety(text) && ON_ONE_PLANT.test(text));

/** Of a whole list the first, unless another one is chosen or all are meant. */
function chooseAmong(spokenOf: Subject[], text: string): Subject[] {
  const chosen = choose(text, spokenOf);
  return chosen.length < 3 || /\b(they|them|all)\b/.test(text) ? chosen : chosen.slice(0, 1);
}

const COURTESIES = [
  {
    words: /\b(thanks?|thank you|thx|cheers|great|perfect)\b/,
    answer: 'With pleasure! Come back whenever a leaf looks odd.',
  },
  {
    words: /\b(hi|hello|hey|good (morning|afternoon|evening))\b/,
    answer: 'Hello! Which plant is on your mind today?',
  },
  {
    words: /how are you/,
    answer: 'Growing nicely, thank you! And your plants?',
  },
  {
    words: /\b(dying|dead|sick|ill|help)\b/,
    answer:
      "Let's find out what is wrong. Tell me:\n\n- **Leaves:** yellow, brown, limp or spotted?\n- **Soil:** wet or dry, two centimetres down?\n- **Place:** how far from the window?\n\nA photo helps most of all.",
  },
  { words: /\b(bye|good night|see you)\b/, answer: 'Goodbye, and greetings to your plants.' },
];

const UNCLEAR =
  "I'm not sure that I follow. I can help with watering, light, soil, pests and much more. Tell me the plant's name or send a photo, and describe what you see.";

const ANOTHER_TRY = 'Tell me its name, or send a photo that shows all of it, close and in good light.';

const RULE_OF_THUMB = `That depends on the plant. Most houseplants agree on this much:

- **Light:** bright, without the midday sun.
- **Water:** once the top few centimetres of soil are dry.
- **Pot:** with a hole in the bottom.`;

const WHICH_ONE = 'Which plant is it? Tell me its name or send a photo.';

/** What people look for in a plant that they don't have yet. When no plant fits them all, the last is given up first. */
const WISHES: { words: Pick<RegExp, 'test'>; wish: string; fits: (plant: Plant) => boolean }[] = [
  {
    words: { test: concernsSafety },
    wish: 'are safe for children and pets',
    fits: isHarmless,
  },
  {
    words: /dark|shad|low light|north/,
    wish: 'need little light',
    fits: ({ traits }) => traits.light === 'low',
  },
  { words: /sun|bright|south|balcon/, wish: 'love the sun', fits: ({ traits }) => traits.light === 'sun' },
  {
    words: /easy|beginner|forget|hard to kill|first/,
    wish: 'are easy to keep',
    fits: ({ traits }) => traits.care === 'easy',
  },
  { words: /small|desk|shelf|tiny/, wish: 'stay small', fits: ({ traits }) => traits.size === 'small' },
  {
    words: /herb|vegetable|kitchen|\beat\b|cook/,
    wish: 'end up in the kitchen',
    fits: ({ group }) => group === 'kitchen',
  },
];

function recommend(text: string, earlier: Remark[]): string {
  // Whoever spoke of a puppy still has it.
  const isSafetyWanted = earlier.some(
    (remark) => remark.role === 'user' && concernsSafety(remark.text.toLowerCase()),
  );
  const wishes = WISHES.filter(
    ({ words, fits }) => words.test(text) || (isSafetyWanted && fits === isHarmless),
  );
  const wanted = wishes.length > 0 ? wishes : WISHES.filter(({ wish }) => wish === 'are easy to keep');
  const find = () =>
    plants.filter((plant) => plant.group !== 'weed' && wanted.every(({ fits }) => fits(plant)));
  let fitting = find();
  // Better some of what was asked for than nothing.
  while (fitting.length === 0) {
    wanted.pop();
    fitting = find();
  }
  const wish = wanted.map((one) => one.wish).join(' and ');
  const list = fitting.slice(0, 4).map(({ name, place }) => `- **${name}:** ${lower(place)}.`);
  return `These ${wish}:\n\n${list.join('\n')}\n\nShall I tell you more about one of them?`;
}

function introduce({ name, overview, water, light }: Plant): string {
  return `## ${name}\n\n${overview}\n\n- **Water:** ${water[1]}\n- **Light:** ${light[1]}`;
}

function treat({ name, signs, treatment, prevention }: (typeof diseases)[number], plant?: Plant): string {
  const water = plant ? `\n\nFor your ${plant.name}, also check the watering: ${plant.water[1]}` : '';
  return `This sounds like **${name.toLowerCase()}**. ${signs}\n\n${treatment}\n\nTo keep it from coming back: ${prevention}${water}`;
}

/** They ask for a plant's care as a whole. */
const CARE = /\b(?:care (?:for|of)|(?:caring|cared) for|look(?:ing)? after)\b/;

/** What a question can be about: the words that tell, and the answer from the plant's care texts. */
const TOPICS: { words: RegExp; answer: (plant: Plant) => string }[] = [
  { words: /water|thirst|dry|drink|moist/, answer: ({ water }) => `${water[0]}. ${water[1]}` },
  {
    words: /light|sun|shade|window|dark/,
    answer: ({ light, place }) => `${light[0]}. ${light[1]} A good place: ${lower(place)}.`,
  },
  { words: /soil|pot\b|repot|drain|fertili[sz]e|feed/, answer: ({ soil }) => `${soil[0]}. ${soil[1]}` },
  { words: /prun|trim|cut back|harvest/, answer: ({ use }) => use },
  {
    words: /temperature|cold|warm|frost|winter|humid|mist/,
    answer: ({ warmth }) => `${warmth[0]}. ${warmth[1]}`,
  },
  { words: /propagat|cutting|multipl|seed|sow|divid/, answer: ({ propagation }) => propagation },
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
  { words: /rust|orange dot/, id: 204 },
  { words: /blight/, id: 205 },
  { words: /spider mite|\bwebs?\b|webbing/, id: 206 },
  { words: /aphid|greenfly/, id: 207 },
  { words: /mealy|cotton/, id: 208 },
  { words: /scale insect|brown bump|sticky/, id: 209 },
  { words: /gnat|small flies|little flies/, id: 210 },
  { words: /sunburn|scorch|burnt/, id: 211 },
  { words: /green veins|iron/, id: 212 },
];

function lower(text: string): string {
  return text.charAt(0).toLowerCase() + text.slice(1);
}
