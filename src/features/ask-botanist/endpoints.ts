import { original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import type { z } from 'zod';
import { api } from '@/core/api';
import { withinTime } from '@/core/within-time';
import { type Entry, readChildren, watchChildren } from '@/platform/database';
import {
  type ChatMessage,
  ChatMessageSchema,
  type ChatResponse,
  ChatResponseScheme,
  InboxEntrySchema,
} from './schemas';

/** A child of the database. Its key, which no clock can mix up, tells it apart and gives it its place. */
export type Row<Value> = { key: string; value: Value };

export type StoredMessage = Row<ChatMessage>;

type Lifecycle<Data> = {
  cacheDataLoaded: Promise<unknown>;
  cacheEntryRemoved: Promise<void>;
  updateCachedData: (update: (data: Data) => Data) => void;
};

/** An unreachable database must not keep the page from what else it can do. */
const LONGEST_WAIT = 5000;

/** Leaves out what another version of the application has stored in a way that this one cannot show. */
function readRows<Schema extends z.ZodType>(schema: Schema, entries: Entry[]): Row<z.infer<Schema>>[] {
  return entries.flatMap(({ key, value }) => {
    const row = schema.safeParse(value);
    return row.success ? [{ key, value: row.data }] : [];
  });
}

export const readMessages = async (path: string) => readRows(ChatMessageSchema, await readChildren(path));

/** The rows below a path of the database, for as long as a screen shows them and a while longer. */
function liveRows<Schema extends z.ZodType>(schema: Schema) {
  type Rows = Row<z.infer<Schema>>[] | null;

  const readable = (entries: Entry[]): Rows => readRows(schema, entries);

  return {
    keepUnusedDataFor: 300,
    // Nothing in place of an error, which would be taken for one of the server and bring up the maintenance sheet.
    queryFn: async (path: string) => ({
      data: (await withinTime(firstChildren(path).then(readable), LONGEST_WAIT)) ?? null,
    }),
    async onCacheEntryAdded(
      path: string,
      { cacheDataLoaded, cacheEntryRemoved, updateCachedData }: Lifecycle<Rows>,
    ) {
      await cacheDataLoaded;
      // What has not changed stays the same to those who draw it.
      const stop = watchChildren(path, (entries) =>
        updateCachedData((rows) =>
          copyWithStructuralSharing<Rows>(rows && original(rows as object), readable(entries)),
        ),
      );
      await cacheEntryRemoved;
      stop();
    },
  };
}

/** Watches on until the cache does so itself: the database then sends the children only once. */
function firstChildren(path: string) {
  return new Promise<Entry[]>((resolve) => {
    const stop = watchChildren(path, (entries) => {
      resolve(entries);
      setTimeout(() => stop(), 1000);
    });
  });
}

export const askBotanistAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getThread: build.query(liveRows(ChatMessageSchema)),
    getInbox: build.query({ ...liveRows(InboxEntrySchema), providesTags: ['Inbox'] }),
    sendMessage: build.mutation<ChatResponse, ChatMessage[]>({
      query: (messages) => ({
        url: '/chat',
        method: 'POST',
        body: { messages, stream: false },
        responseHandler: readAnswer,
      }),
      extraOptions: { onlyAsks: true },
      invalidatesTags: (answer) => (answer ? ['Credits'] : []),
    }),
  }),
});

export const { useGetThreadQuery, useGetInboxQuery } = askBotanistAPI;

/** What an answer has cost stands in its headers. */
async function readAnswer(response: Response): Promise<ChatResponse> {
  const answer = await response.json();
  const count = (name: string) => Number.parseInt(response.headers.get(name) ?? '0', 10);
  const tokens = { input: count('x-input-token-count'), output: count('x-output-token-count') };
  return ChatResponseScheme.parse({ ...answer, data: { ...answer.data, tokens } });
}
