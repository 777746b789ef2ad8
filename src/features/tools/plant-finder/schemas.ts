/*
 * Describes the answers of the tags query and the plant search, and derives the types from the
 * same schemas, so that checks and types cannot drift apart. The endpoints check answers against
 * the two response schemas, while the components use the inferred types.
 */
import { z } from 'zod';
import { MediaSchema, PaginationSchema, PictureSchema, ResponseEnvelope } from '@/core/schemas';

/**
 * Since both forms are allowed, turn an id into a string before comparing it.
 */
const id = z.union([z.number(), z.string()]);
/**
 * Of these shared fields, createdAt decides the order of tags and their values.
 */
const unread = {
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
  publishedAt: z.string().optional(),
  locale: z.string().optional(),
};

export const TagValueSchema = z.object({
  id,
  key: z.string(),
  title: z.string(),
  image: MediaSchema.nullish(),
  ...unread,
});

/** A trait to filter by. */
export const TagSchema = z.object({
  id,
  key: z.string(),
  title: z.string(),
  multiSelect: z.boolean(),
  tagValues: z.array(TagValueSchema).optional(),
  ...unread,
});

/**
 * One malformed tag makes the whole list empty but does not fail the answer.
 */
export const GetTagsResponseScheme = z.object({
  success: z.boolean(),
  time: z.string(),
  data: z.array(TagSchema).catch([]),
  meta: z.object({ pagination: PaginationSchema }).optional(),
});

export const GetPlantFinderResultSchema = z.object({
  id,
  name: z.string(),
  botanicalName: z.string().nullish(),
  ...unread,
  poisonousToHumans: z.boolean().nullish(),
  poisonousToAnimals: z.boolean().nullish(),
  featured: z.boolean().nullish(),
  featuredLabel: z.string().nullish(),
  thumbnail: PictureSchema,
  /** The chosen traits that this plant has. */
  tagValues: z.array(TagValueSchema).nullish(),
});

export const GetPlantFinderResponseSuccessScheme = ResponseEnvelope(z.array(GetPlantFinderResultSchema));
export const GetPlantFinderResponseFailureScheme = z.object({
  success: z.literal(false),
  time: z.string(),
  data: z.string(),
});
/**
 * The members differ in their data, a list or a string, and the search endpoint tells them apart
 * by that.
 */
export const GetPlantFinderResponseScheme = z.union([
  GetPlantFinderResponseSuccessScheme,
  GetPlantFinderResponseFailureScheme,
]);

export type GetTagsResponse = z.infer<typeof GetTagsResponseScheme>;
export type GetPlantFinderResponse = z.infer<typeof GetPlantFinderResponseScheme>;
export type Tag = z.infer<typeof TagSchema>;
export type PlantFinderResult = z.infer<typeof GetPlantFinderResultSchema>;
