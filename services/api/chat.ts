/*
 * Answers a conversation as a botanist, in the form of a chat completion. The request carries the
 * conversation itself; the last message is the question, and the ones before it serve as
 * background. Messages are checked before credits are taken, and credits are taken before the
 * photos are examined, so an unrecognized photo costs as much as a recognized one. The finished
 * advice is held back for a moment before it is sent.
 */
import { setTimeout } from 'node:timers/promises';
import { type Plant, plants } from '../catalogue';
import { jsonRecord, type RouteTable } from '../http';
import { adviseOn } from './botanist';
import type { ApiContext } from './context';
import { spendCredit } from './credits';
import { recognize } from './identify';
import { UNSEEN } from './plant-names';
import { newId } from './user-records';

interface Message {
  role: string;
  content: { type: string; text?: string; url?: string }[];
}

export const chatRoutes: RouteTable<ApiContext> = {
  'POST /chat': async (call, _, context) => {
    const messages = readMessages(jsonRecord(call).messages);
    // An empty list has no last message and is refused like a malformed one.
    const last = messages?.at(-1);
    if (!messages || !last) throw context.refusal(400, 'invalid_request');
    const photos = last.content.flatMap(({ type, url }) =>
      type === 'image' && typeof url === 'string' ? [url] : [],
    );
    // This is also where a caller without a valid token is turned away, since credits belong to a
    // user's record. Photos cost one further credit, however many there are.
    spendCredit(context, 'CHAT_TEXT');
    if (photos.length > 0) spendCredit(context, 'CHAT_IMAGE');
    // Three outcomes reach adviseOn: undefined when no photo was sent, null when the photos gave
    // no sure answer, or else the plant.
    const pictured = photos.length > 0 ? await findPictured(photos, context) : undefined;
    const earlier = messages.slice(0, -1).map(({ role, content }) => ({
      role,
      // What was shown stays unknown until an answer names it.
      text: content.map(({ text }) => text ?? UNSEEN).join(' '),
    }));
    // The earlier messages are handed over newest first. Reversing in place is fine, as map has
    // just made this array.
    const content = adviseOn(textOf(last), earlier.reverse(), pictured);
    // Waits one to two seconds depending on length: 400 characters take 1.4 seconds.
    await thinkAbout(content);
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
  // Checks only that the content is a list of objects; role, type, text and url remain as the
  // client sent them. The last "&& item" excludes null, whose typeof is also "object".
  const isMessage = (message: Partial<Message> | null) =>
    Array.isArray(message?.content) && message.content.every((item) => typeof item === 'object' && item);
  return value.every(isMessage) ? value : undefined;
}

/** Null when the photos don't show a plant for sure: who asks may want to trust it with a child. */
async function findPictured(storedPaths: string[], { world, user }: ApiContext): Promise<Plant | null> {
  // Drops the first segment of each path, then expects the owner's uid in the second one left:
  // "a/b/c/d.jpg" becomes "b/c/d.jpg", and "c" must belong to the user. Paths of others and files
  // that don't exist fall out here.
  const files = storedPaths
    .map((stored) => stored.split('/').slice(1).join('/'))
    .filter((path) => world.accounts.owns(user, path.split('/')[1] ?? ''))
    .flatMap((path) => world.files.find(path) ?? []);
  // One missing photo is enough to give up, rather than judge by the remaining ones.
  if (files.length < storedPaths.length) return null;
  // A failed recognition counts as an unsure one, so the chat still gets an answer.
  const found = await recognize(
    files.map((file) => world.files.read(file)),
    plants,
  ).catch(() => undefined);
  return found?.[0] ?? null;
}

/** Nobody believes a botanist who answers at once. */
const thinkAbout = (answer: string) => setTimeout(1000 + Math.min(answer.length, 1000));

function textOf({ content }: Message): string {
  return content.map(({ text }) => (typeof text === 'string' ? text : '')).join(' ');
}

function tokens(text: string): number {
  // A rough estimate of four characters to a token, rounded up: 10 characters count as 3.
  return Math.ceil(text.length / 4);
}
