import { newKey, readChildren, writeValues } from '@/platform/database';
import { auth } from '@/platform/identity';
import { type ChatMessage, ChatType, type InboxEntry } from './schemas';

/** Where a chat is kept: its thread of messages and its row in the inbox, both below the node of its owner. */
export type ChatPlace = { owner: string; id: string; thread: string; inboxRow: string };

/**
 * Every path to a chat is made here, with an id that comes from an address. An empty one would stand for all chats at
 * once, and some characters lead to other places: then there is no place, and nothing is read, written or removed.
 */
export function placeOfChat(id: string | undefined, owner: string | null | undefined): ChatPlace | null {
  if (!owner || !id || /[/.#$[\]]/.test(id)) return null;
  return { owner, id, thread: `chats/${id}`, inboxRow: `inbox/${id}` };
}

export const threadPath = ({ owner, thread }: ChatPlace) => `${owner}/${thread}`;
export const inboxPath = (owner: string) => `${owner}/inbox`;

/** Nobody waits for what is written: it shows at once, and reaches the server when it can. */
function write({ owner }: ChatPlace, changes: Record<string, unknown>) {
  writeValues(owner, changes).catch((error) => console.error('The chat could not be stored', error));
}

/** Puts a message at the end of its thread, and on top of the inbox. */
export function storeMessage(place: ChatPlace, key: string, message: ChatMessage) {
  const text = message.content.find((item) => item.type === 'text')?.text ?? '';
  const row: InboxEntry & { type: ChatType } = {
    id: place.id,
    message: text,
    date: message.date,
    type: ChatType.CHATBOT,
  };
  const fields = Object.entries(row).map(([field, value]) => [`${place.inboxRow}/${field}`, value]);
  write(place, { [`${place.thread}/${key}`]: message, ...Object.fromEntries(fields) });
}

export const newMessageKey = (place: ChatPlace) => newKey(threadPath(place));

export function replaceContent(place: ChatPlace, key: string, content: ChatMessage['content']) {
  write(place, { [`${place.thread}/${key}/content`]: content });
}

/** Removes the message that came first, whatever its date says. Should it fail, the next answer tries again. */
export async function deleteOldestMessage(place: ChatPlace) {
  const [oldest] = await readChildren(threadPath(place), 1).catch(() => []);
  if (oldest) write(place, { [`${place.thread}/${oldest.key}`]: null });
}

/** Removes a chat from the thread and the inbox of whoever is signed in. */
export async function deleteChat(id: string) {
  const place = placeOfChat(id, auth.currentUser?.uid);
  if (place) await writeValues(place.owner, { [place.thread]: null, [place.inboxRow]: null });
}
