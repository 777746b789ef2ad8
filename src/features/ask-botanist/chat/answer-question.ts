import { dispatch, getState } from '@/core/app-store';
import { Credit } from '@/core/identity/credit';
import { readCredits } from '@/core/identity/endpoints';
import { setMaintenanceMode } from '@/core/maintenance/slice';
import { showFailure } from '@/core/show-failure';
import { withinTime } from '@/core/within-time';
import { hasValue } from '@/platform/database';
import { auth } from '@/platform/identity';
import { announce } from '@/platform/screen-reader';
import {
  type ChatPlace,
  deleteOldestMessage,
  newMessageKey,
  replaceContent,
  storeMessage,
  threadPath,
} from '../chat-records';
import { askBotanistAPI } from '../endpoints';
import { withoutMarkdown } from '../inbox/without-markdown';
import { type ChatMessage, MessageSender } from '../schemas';

type Question = {
  place: ChatPlace;
  key: string;
  message: ChatMessage;
  /** What was said before, oldest first. */
  history: ChatMessage[];
  /** A photo of the message that is still on its way, and whether it arrives. */
  upload?: { path: string; isStored: Promise<boolean> };
};

/**
 * Has a stored question answered and puts the answer below it. This goes on when the page has been left; by then the
 * chat may be deleted, or somebody else signed in, and the answer is dropped.
 */
export async function answerQuestion(question: Question, onAnswer: (key: string) => void) {
  const { place, history } = question;
  const message = await withStoredPhotos(question);
  if (auth.currentUser?.uid !== place.owner || !(await canPay())) return;

  const { data } = await dispatch(
    askBotanistAPI.endpoints.sendMessage.initiate([...history, message], { track: false }),
  );
  if (!data || !(await isStanding(question))) return;
  const answer = data.data.choices[0]?.message.content;
  if (!answer?.trim()) return showFailure();

  const key = await newMessageKey(place);
  onAnswer(key);
  addMessage(place, key, {
    role: MessageSender.ASSISTANT,
    content: [{ type: 'text', text: answer }],
    date: data.time,
  });
  void announce(withoutMarkdown(answer));
  const { input, output } = data.data.tokens;
  if (input + output >= getState().remoteConfig.values.maxTotalChatToken) deleteOldestMessage(place);
}

const { getThread } = askBotanistAPI.endpoints;

/** Stores a message and shows it. A database that is out of reach says nothing of what is written to it. */
export function addMessage(place: ChatPlace, key: string, value: ChatMessage) {
  storeMessage(place, key, value);
  dispatch(
    askBotanistAPI.util.updateQueryData('getThread', threadPath(place), (rows) => {
      if (!rows) return [{ key, value }];
      if (!rows.some((row) => row.key === key)) rows.push({ key, value });
    }),
  );
}

/** A message that names a photo which never arrived could not be answered, nor its chat be exported. */
async function withStoredPhotos(question: Question): Promise<ChatMessage> {
  const { place, key, message, upload } = question;
  if (!upload || (await upload.isStored)) return message;
  const content = message.content.filter((item) => item.type !== 'image' || item.url !== upload.path);
  if (await isStanding(question)) replaceContent(place, key, content);
  return { ...message, content };
}

async function canPay() {
  const credits = await readCredits();
  const credit = credits?.find(({ creditType }) => creditType === Credit.CHAT_TEXT);
  if (credit?.balance === 0) dispatch(setMaintenanceMode({ isInMaintenance: true }));
  // A server that sets no limit says -1.
  return credit !== undefined && credit.balance !== 0;
}

async function isStanding({ place, key }: Question) {
  if (auth.currentUser?.uid !== place.owner) return false;
  // A thread that is or was just shown follows the database.
  const { data: rows } = getThread.select(threadPath(place))(getState());
  if (rows) return rows.some((row) => row.key === key);
  return withinTime(hasValue(`${threadPath(place)}/${key}`), 10_000);
}
