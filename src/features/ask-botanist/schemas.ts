import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

export const MessageSender = { USER: 'user', ASSISTANT: 'assistant' } as const;
export type MessageSender = (typeof MessageSender)[keyof typeof MessageSender];

export const ChatType = { CHATBOT: 'chatbot', BOTANIST: 'botanist' } as const;
export type ChatType = (typeof ChatType)[keyof typeof ChatType];

const ChatContentItemSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('text'), text: z.string() }),
  z.object({ type: z.literal('image'), url: z.string() }),
]);
export type ChatContentItem = z.infer<typeof ChatContentItemSchema>;

/** What another version may add to a message is left out of it. */
const ChatContentSchema = z
  .array(ChatContentItemSchema.nullable().catch(null))
  .transform((items) => items.filter((item) => item !== null))
  .refine((items) => items.length > 0);

/** One message of a thread, as the database keeps it and the server receives it. */
export const ChatMessageSchema = z.object({
  role: z.enum(MessageSender),
  content: ChatContentSchema,
  date: z.string(),
});
export type ChatMessage = z.infer<typeof ChatMessageSchema>;

/** The row of a chat in the inbox, as far as it is read. */
export const InboxEntrySchema = z.object({
  id: z.string(),
  message: z.string(),
  date: z.string(),
  avatarURL: z.string().optional(),
});
export type InboxEntry = z.infer<typeof InboxEntrySchema>;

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
