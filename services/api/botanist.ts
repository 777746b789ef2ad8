import { diseases, isHarmless, type Plant, plants } from '../catalogue';
import { choose, findNamed } from './plant-names';
import { adviseOnSafety, concernsSafety, HARM, type Remark, UNSEEN } from './safety';

/**
 * What a botanist who knows our catalogue by heart would say, in Markdown. `earlier` holds what was said before, the
 * latest first; `pictured` is the plant on the photo that came with the question, null if it can't be told.
 */
export function adviseOn(question: string, earlier: Remark[], pictured?: Plant | null): string {
  const text = question.toLowerCase();
  const asksForCare = [...TOPICS, ...TROUBLES].some(({ words }) => words.test(text));
  const isSafetyAsked = concernsSafety(text) || (!asksForCare && /harmful|dangerous|deadly/.test(text));
  const opening = pictured ? `That looks like **${pictured.name}** (*${pictured.botanicalName}*).\n\n` : '';
  if (pictured === undefined && asksForPlants(text) && !(isSafetyAsked && ON_ONE_PLANT.test(text))) {
    return recommend(text, earlier);
  }

  const care = () => adviseOnCare(text, earlier, pictured);
  if (isSafetyAsked) {
    const { answer, isKnown } = adviseOnSafety(question, earlier, pictured);
    // A warning isn't to be lost among advice on light and water, which may even be another plant's.
    const isCareDue = asksForCare && (isKnown || !HARM.test(text));
    return opening + (isCareDue ? `${answer}\n\n${care()}` : answer);
  }
  if (pictured !== null) return opening + care();
  return asksForCare || findNamed(text).length > 0 ? `${UNSEEN}\n\n${care()}` : `${UNSEEN} ${ANOTHER_TRY}`;
}

function adviseOnCare(text: string, earlier: Remark[], pictured?: Plant | null): string {
  const topics = TOPICS.filter(({ words }) => words.test(text));
  const trouble = diseases.find(({ id }) => id === TROUBLES.find(({ words }) => words.test(text))?.id);
  const named = pictured ? [pictured] : findNamed(text);

  if (named.length === 0 && !trouble && topics.length === 0) {
    const courtesy = COURTESIES.find(({ words }) => words.test(text));
    if (courtesy) return courtesy.answer;
    if (!SPEAKS_ON.test(text)) return UNCLEAR;
  }

  // "And how much light?" is about the plant that was spoken of before.
  const spokenOf = pictured === null ? [] : earlier.map((remark) => findNamed(remark.text));
  const before = spokenOf.find(({ length }) => length > 0) ?? [];
  const subjects = named.length > 0 ? named : chooseAmong(before, text);
  if (trouble) return treat(trouble, subjects[0]);
  if (subjects.length === 0) return topics.length > 0 ? RULE_OF_THUMB : UNCLEAR;
  if (topics.length === 0) return subjects.map(introduce).join('\n\n');

  const advice = (plant: Plant) => topics.map(({ answer }) => answer(plant)).join('\n\n');
  if (subjects.length === 1) return advice(subjects[0]!);
  return subjects.map((plant) => `## ${plant.name}\n\n${advice(plant)}`).join('\n\n');
}

const IN_GENERAL =
  /^(?!.*\b(my|this|the) plant).*\b(which|what|any|some|good|best|easy)\b.*\b((?:house)?plants?|herbs?|flowers?|succulents?|vegetables?)\b|recommend|suggest/;
/** "Is a sago palm a good plant for a home with a dog?", "He ate some flowers!": no wish for other plants. */
const ON_ONE_PLANT =
  /(?:^|[,.;:!?\n]|\b(?:and|but|so))\s*(?:is|are|was|does|do|can|will|would|could|what about|how about)\s+(?!there|any|some|you|we|i\b)|\b(?:ate|eaten|after eating|chewed|swallowed|licked|nibbled|vomit\w*|threw up|drool\w*)\b|\bis (?:this|that|it)\s*(?:[.,?!]|$)/;
const SPEAKS_ON =
  /\b(it|its|this|that|them|they|more|else|why|how|yes|sure|please|first|second|third|last)\b/;

const asksForPlants = (text: string) =>
  IN_GENERAL.test(text) && findNamed(text).length === 0 && !TROUBLES.some(({ words }) => words.test(text));

/** Of a whole list the first, unless another one is chosen or all are meant. */
function chooseAmong(spokenOf: Plant[], text: string): Plant[] {
  const chosen = choose(text, spokenOf);
  if (chosen?.length) return chosen;
  return spokenOf.length < 3 || /\b(they|them|all)\b/.test(text) ? spokenOf : spokenOf.slice(0, 1);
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
- **Pot:** with a hole in the bottom.

Which plant is it? Tell me its name or send a photo.`;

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

/** What a question can be about: the words that tell, and the answer from the plant's care texts. */
const TOPICS: { words: RegExp; answer: (plant: Plant) => string }[] = [
  { words: /water|thirst|dry|drink|moist/, answer: ({ water }) => `${water[0]}. ${water[1]}` },
  {
    words: /light|sun|shade|window|dark/,
    answer: ({ light, place }) => `${light[0]}. ${light[1]} A good place: ${lower(place)}.`,
  },
  { words: /soil|pot\b|repot|drain|fertili[sz]e|feed/, answer: ({ soil }) => `${soil[0]}. ${soil[1]}` },
  { words: /prun|trim|cut back|harvest|\beat\b/, answer: ({ use }) => use },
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
