/*
 * Describes the tips as the server sends them; the type is inferred from the schema, so the two
 * cannot drift apart.
 */
import { z } from 'zod';
import { MediaSchema, ResponseEnvelope } from '@/core/schemas';

export const GardeningTipSchema = z.object({
  id: z.number(),
  key: z.string(),
  title: z.string(),
  /** Markdown. */
  content: z.string(),
  month: z.string(),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string().nullish(),
  locale: z.string(),
  image: MediaSchema,
});

/**
 * The array is checked as a whole: one tip that does not fit fails the entire answer.
 */
export const GetGardeningTipsResponseSchema = ResponseEnvelope(z.array(GardeningTipSchema));

export type GardeningTip = z.infer<typeof GardeningTipSchema>;
