import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

export const MessageSender = { USER: 'user', ASSISTANT: 'assistant' } as const;
export type MessageSender = (typeof MessageSender)[keyof typeof MessageSender];

export const ChatType = { CHATBOT: 'chatbot', BOTANIST: 'botanist' } as const;
export type ChatType = (typeof ChatType)[keyof typeof ChatType];

export type ChatContentItem = { type: 'text'; text: string } | { type: 'image'; url: string };

/** One message of a thread, as the database keeps it and the server receives it. */
export type ChatMessage = { role: MessageSender; content: ChatContentItem[]; date: string };

/** The row of a chat in the inbox. */
export type InboxEntry = { id: string; message: string; date: string; type: ChatType; avatarURL?: string };

/** A question prepared on the question form; `image` is the stored path of its photo. */
export type PredefinedMessage = { title: string; question: string; image: string | null };

export const AIChatResponseSchema = z.object({
  object: z.string(),
  service_tier: z.string(),
  id: z.string(),
  choices: z.array(
    z.object({
      message: z.object({ refusal: z.null().optional(), role: z.string(), content: z.string() }),
      finish_reason: z.string(),
      index: z.number(),
      logprobs: z.null(),
    }),
  ),
  created: z.number(),
  model: z.string(),
  system_fingerprint: z.string(),
  /** Not in the body: filled in from the response headers. */
  tokens: z.object({ input: z.number(), output: z.number() }),
});

export const ChatResponseScheme = ResponseEnvelope(AIChatResponseSchema);
export type ChatResponse = z.infer<typeof ChatResponseScheme>;
