/*
 * Holds the state of one open conversation. The chat id and the signed-in user make a place; the
 * thread query turns it into the messages on screen, the attachment hook keeps the photo for the
 * next message, and sendMessage stores the question and has it answered. Messages are not copied
 * into local state but come back through the query. Without a place nothing is read or sent.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { ensureUser } from '@/core/identity/account-change';
import { selectAuthTokenUserId } from '@/core/identity/auth-slice';
import { showFailure } from '@/core/show-failure';
import { t } from '@/core/translations';
import { type ChatPlace, newMessageKey, placeOfChat, threadPath } from '../chat-records';
import { type StoredMessage, useGetThreadQuery } from '../endpoints';
import { type ChatContentItem, type ChatMessage, MessageSender } from '../schemas';
import { addMessage, answerQuestion } from './answer-question';
import { useAttachment } from './use-attachment';

export const ChatStatus = {
  WAITING_FOR_USER_INPUT: 'waiting_for_user_input',
  WRITING_MESSAGE_TO_DATABASE: 'writing_message_to_database',
  WAITING_FOR_AI_BOTANIST_RESPONSE: 'waiting_for_ai_botanist_response',
} as const;
type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

/** A quick answer comes without the typing bubble. */
const QUICK_ANSWER_MS = 1000;

/** One conversation: what was said, and what it takes to say more. */
export function useChat({ chatId }: { chatId?: string }) {
  const owner = useAppSelector(selectAuthTokenUserId);
  const place = placeOfChat(chatId, owner);
  const { messages, isLoading } = useThread(place);
  const { attachment, uploadImage, removeImageAttachment, takeAttachment } = useAttachment(place);
  const [status, setStatus] = useState<ChatStatus>(ChatStatus.WAITING_FOR_USER_INPUT);
  const [latestAnswer, setLatestAnswer] = useState<{ key: string; since: number }>();
  // Numbers the sends, so that an earlier one leaves the status of a later one alone: if send 1
  // ends during send 2, its report is ignored.
  const latestSend = useRef(0);

  // A chat belongs to somebody, and the sign-in at the start may have failed.
  useEffect(() => void ensureUser().catch(showFailure), []);

  /** Resolves when the answer has come, or when there will be none. */
  const sendMessage = async (text: string, url?: string | null) => {
    if (!place) return;
    const send = ++latestSend.current;
    const report = (next: ChatStatus) => {
      if (send === latestSend.current) setStatus(next);
    };
    report(ChatStatus.WRITING_MESSAGE_TO_DATABASE);
    // An answer after 600 ms clears this timer before it fires; one after 2500 ms leaves the
    // waiting status up for about 1500.
    const slowAnswer = setTimeout(report, QUICK_ANSWER_MS, ChatStatus.WAITING_FOR_AI_BOTANIST_RESPONSE);
    try {
      // Taken before the first await, so a photo chosen from then on belongs to the next message.
      const upload = takeAttachment();
      const images = [url, upload?.path].flatMap((path): ChatContentItem[] =>
        path ? [{ type: 'image', url: path }] : [],
      );
      const message: ChatMessage = {
        role: MessageSender.USER,
        content: [{ type: 'text', text }, ...images],
        date: new Date().toISOString(),
      };
      // Oldest first, unlike the list on screen, and without the new question, which is passed on
      // separately.
      const history = messages.map(({ value }) => value).reverse();
      const key = await newMessageKey(place);
      // Not awaited: without a connection the write may never settle, and the question is asked
      // all the same.
      addMessage(place, key, message);
      await answerQuestion({ place, key, message, history, upload }, (answerKey) =>
        setLatestAnswer({ key: answerKey, since: Date.now() }),
      );
    } catch (error) {
      console.error('The question got no answer', error);
    } finally {
      clearTimeout(slowAnswer);
      report(ChatStatus.WAITING_FOR_USER_INPUT);
    }
  };

  return {
    messages,
    isLoading,
    status,
    latestAnswer,
    attachment,
    uploadImage,
    removeImageAttachment,
    sendMessage,
  };
}

/** The stored messages, newest first; a chat that had none when it was opened begins with a greeting. */
function useThread(place: ChatPlace | null) {
  const path = place && threadPath(place);
  // Not `data`, which stays the former user's until the next one's has come.
  const { currentData, isFetching } = useGetThreadQuery(path ?? skipToken);
  const [greeting] = useState(makeGreeting);
  const [opening, setOpening] = useState<{ path: string; wasEmpty: boolean }>();
  // Set while rendering, but only once for each path. As wasEmpty keeps its first value, the
  // greeting stays when the first question arrives.
  if (path && currentData && opening?.path !== path) {
    setOpening({ path, wasEmpty: currentData.length === 0 });
  }

  const messages = [...(currentData ?? [])].reverse();
  if (opening?.path === path && opening?.wasEmpty) messages.push(greeting);
  // Having no path counts as loading; a failed read does not, and leaves the list empty.
  return { messages, isLoading: !path || (isFetching && !currentData) };
}

const makeGreeting = (): StoredMessage => ({
  key: 'greeting',
  value: {
    role: MessageSender.ASSISTANT,
    content: [{ type: 'text', text: t('askBotanist:welcomeMessage') }],
    date: new Date().toISOString(),
  },
});
