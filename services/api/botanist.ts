import { diseases, type Plant, plants } from '../catalogue';
import { safetyOf } from '../catalogue/records';

/**
 * What a botanist who knows our catalogue by heart would say, in Markdown. `earlier` holds what was said before, the
 * latest first; `pictured` is the plant on the photo that came with the question.
 */
export function adviseOn(question: string, earlier: string[], pictured?: Plant): string {
  const text = question.toLowerCase();
  const topics = TOPICS.filter(({ words }) => words.test(text));
  const trouble = diseases.find(({ id }) => id === TROUBLES.find(({ words }) => words.test(text))?.id);
  const named = pictured ? [pictured] : findNamed(text);
  const opening = pictured ? `That looks like a **${pictured.name}** (*${pictured.botanicalName}*).\n\n` : '';

  if (named.length === 0 && !trouble) {
    if (IN_GENERAL.test(text)) return recommend(text);
    if (topics.length === 0) {
      const courtesy = COURTESIES.find(({ words }) => words.test(text));
      if (courtesy) return courtesy.answer;
      if (!SPEAKS_ON.test(text)) return UNCLEAR;
    }
  }

  // "And how much light?" is about the plant that was spoken of before.
  const before = earlier.map(findNamed).find(({ length }) => length > 0) ?? [];
  const subjects = named.length > 0 ? named : choose(text, before);
  if (trouble) return opening + treat(trouble, subjects[0]);
  if (subjects.length === 0) return topics.length > 0 ? RULE_OF_THUMB : UNCLEAR;
  if (topics.length === 0) return opening + subjects.map(introduce).join('\n\n');

  const advice = (plant: Plant) => topics.map(({ answer }) => answer(plant)).join('\n\n');
  if (subjects.length === 1) return opening + advice(subjects[0]!);
  return subjects.map((plant) => `## ${plant.name}\n\n${advice(plant)}`).join('\n\n');
}

const IN_GENERAL =
  /^(?!.*\b(my|this|the) plant).*\b(which|what|any|some|good|best|easy)\b.*\b(plants?|herbs?|flowers?|succulents?|vegetables?)\b|recommend|suggest/;
const SPEAKS_ON =
  /\b(it|its|this|that|them|they|more|else|why|how|yes|sure|please|first|second|third|last)\b/;

/** Of the plants that were spoken of, "the second one"; of a whole list the first, unless all are meant. */
function choose(text: string, spokenOf: Plant[]): Plant[] {
  const place = [/\bfirst\b/, /\bsecond\b/, /\bthird\b/, /\blast\b/].findIndex((word) => word.test(text));
  const chosen = spokenOf.at(place === 3 ? -1 : Math.max(place, 0));
  const areAllMeant = place < 0 && (spokenOf.length < 3 || /\b(they|them|all)\b/.test(text));
  return areAllMeant || !chosen ? spokenOf : [chosen];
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

const RULE_OF_THUMB = `That depends on the plant. Most houseplants agree on this much:

- **Light:** bright, without the midday sun.
- **Water:** once the top few centimetres of soil are dry.
- **Pot:** with a hole in the bottom.

Which plant is it? Tell me its name or send a photo.`;

/** What people look for in a plant that they don't have yet. */
const WISHES: { words: RegExp; wish: string; fits: (plant: Plant) => boolean }[] = [
  {
    words: /cat|dog|pet|child|kid|safe|toxic|poison/,
    wish: 'are safe for children and pets',
    fits: ({ toxicTo }) => !toxicTo,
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

function recommend(text: string): string {
  const wishes = WISHES.filter(({ words }) => words.test(text));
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
  { words: /toxic|poison|safe|cat\b|cats|dog|child|pet/, answer: safetyOf },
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

/** The plants that a text names, in its order. The longest name that fits wins: "rosemary plant" is no rose. */
function findNamed(text: string): Plant[] {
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

function lower(text: string): string {
  return text.charAt(0).toLowerCase() + text.slice(1);
}
