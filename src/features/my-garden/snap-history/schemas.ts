/*
 * Describes the answer of the history request, both to check it on arrival and to derive the type
 * of an entry.
 */
import { z } from 'zod';
import { MayLack, PictureSchema, ResponseEnvelope } from '@/core/schemas';

/** The catalogue plant that an identification found. */
export const SnapHistoryResultSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: PictureSchema,
});

/**
 * Removals, list keys and delete requests go by processId, not by _id.
 */
export const SnapHistoryItemSchema = z.object({
  _id: z.string(),
  processId: z.string(),
  result: SnapHistoryResultSchema,
  createdAt: z.string(),
});

export const GetSnapHistoryResponseSchema = ResponseEnvelope(z.array(SnapHistoryItemSchema));

export type SnapHistoryItem = z.infer<typeof SnapHistoryItemSchema>;
