import { diseases, type Plant, plants } from '../catalogue';
import { safetyOf } from '../catalogue/records';
import { jsonRecord, type RouteTable } from '../http';
import type { ApiContext } from './context';
import { spendCredit } from './credits';
import { nearest } from './identify';
import { newId } from './user-records';

interface Message {
  role: string;
  content: { type: string; text?: string; url?: string }[];
}

export const chatRoutes: RouteTable<ApiContext> = {
  'POST /chat': async (call, _, context) => {
    const messages = readMessages(jsonRecord(call).messages);
    const last = messages?.at(-1);
    if (!messages || !last) throw context.refusal(400, 'invalid_request');
    const photos = last.content.flatMap(({ type, url }) =>
      type === 'image' && typeof url === 'string' ? [url] : [],
    );
    spendCredit(context, 'CHAT_TEXT');
    if (photos.length > 0) spendCredit(context, 'CHAT_IMAGE');
    const pictured = await recognize(photos, context);
    const content = reply(messages, pictured);
    const answer = context.ok({
      id: `chat-${newId()}`,
      object: 'chat.completion',
      created: Math.floor(context.world.now() / 1000),
      model: 'verdlet-botanist',
      service_tier: 'default',
      system_fingerprint: 'local',
      choices: [
        {
          index: 0,
          message: { role: 'assistant', content, refusal: null },
          finish_reason: 'stop',
          logprobs: null,
        },
      ],
    });
    const headers = {
      'x-input-token-count': String(tokens(messages.map(textOf).join(' '))),
      'x-output-token-count': String(tokens(content)),
    };
    return { ...answer, headers };
  },
};

function readMessages(value: unknown): Message[] | undefined {
  if (!Array.isArray(value)) return;
  const isMessage = (message: Partial<Message> | null) =>
    Array.isArray(message?.content) && message.content.every((item) => typeof item === 'object' && item);
  return value.every(isMessage) ? value : undefined;
}

async function recognize(storedPaths: string[], { world, user }: ApiContext): Promise<Plant | undefined> {
  const files = storedPaths
    .map((stored) => stored.split('/').slice(1).join('/'))
    .filter((path) => world.accounts.owns(user, path.split('/')[1] ?? ''))
    .flatMap((path) => world.files.find(path) ?? []);
  const found = await nearest(
    files.map((file) => world.files.read(file)),
    plants,
  ).catch(() => undefined);
  return found?.[0];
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

function reply(messages: Message[], pictured: Plant | undefined): string {
  const question = textOf(messages.at(-1)!).toLowerCase();
  const named = findNamed(question);
  // "And how much light?" is about the plant that was spoken of before.
  const earlier = messages.slice(0, -1).reverse().map(textOf);
  const plant = pictured ?? named ?? earlier.map(findNamed).find(Boolean);
  const trouble = diseases.find(({ id }) => id === TROUBLES.find(({ words }) => words.test(question))?.id);
  const topics = TOPICS.filter(({ words }) => words.test(question));
  const opening = pictured ? `That looks like a ${pictured.name} (${pictured.botanicalName}).\n\n` : '';

  if (trouble) {
    const water = plant ? `\n\nFor your ${plant.name}, also check the watering: ${plant.water[1]}` : '';
    return `${opening}This sounds like **${trouble.name.toLowerCase()}**. ${trouble.signs}\n\n${trouble.treatment}\n\nTo keep it from coming back: ${trouble.prevention}${water}`;
  }
  if (plant && topics.length > 0) {
    return `${opening}${topics.map(({ answer }) => answer(plant)).join('\n\n')}`;
  }
  if (plant) {
    const { name, overview, water, light } = plant;
    return `${opening}${overview}\n\n**Water:** ${water[1]}\n\n**Light:** ${light[1]}\n\nWhat else would you like to know about your ${name}?`;
  }
  if (topics.length > 0) {
    return 'That depends on the plant. Most houseplants like bright light without midday sun, and water once the top few centimetres of soil are dry.\n\nWhich plant is it? Tell me its name or send a photo.';
  }
  if (/\bthank/.test(question)) return 'With pleasure! Come back whenever a leaf looks odd.';
  return 'I can help with watering, light, soil, pests and much more. Which plant is it about? Tell me its name or send a photo, and describe what you see.';
}

/** The longest name that fits wins: "rosemary plant" is no rose. */
function findNamed(text: string): Plant | undefined {
  const names = plants.flatMap((plant) => {
    const [genus = ''] = plant.botanicalName.split(' ');
    const lastWord = plant.name.split(' ').at(-1) ?? '';
    const short = /plant|tree|flower/i.test(lastWord) ? [] : [lastWord];
    return [plant.name, plant.botanicalName, genus, ...short].map((name) => ({ plant, name }));
  });
  const spoken = names.filter(({ name }) => new RegExp(`\\b${name}(e?s)?\\b`, 'i').test(text));
  return spoken.sort((a, b) => b.name.length - a.name.length)[0]?.plant;
}

function textOf({ content }: Message): string {
  return content.map(({ text }) => (typeof text === 'string' ? text : '')).join(' ');
}

function lower(text: string): string {
  return text.charAt(0).toLowerCase() + text.slice(1);
}

function tokens(text: string): number {
  return Math.ceil(text.length / 4);
}
