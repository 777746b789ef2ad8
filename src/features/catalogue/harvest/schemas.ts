/*
 * Describes the server's record of a harvest plant and derives the types from the schemas, so that
 * the two can't drift apart. Small schemas for quantities, named entries and text fields are built
 * into the plant's, which in turn sits in the response envelope. Lists must be present even if
 * empty, as the page maps and counts them without a guard; nullish fields may be null or missing.
 */
import { z } from 'zod';
import { MediaSchema } from '@/core/schemas';

/**
 * Kept as it was sent: 7 and '7' both pass and stay different.
 */
const id = z.union([z.number(), z.string()]);

/** A measured quantity, such as a time span or a length, with the server's own word for its unit. */
export const GrowingDimensionSchema = z.object({
  id: id.nullish(),
  measurement: z.string().nullish(),
  size: z.number().nullish(),
});

/**
 * The id has to be a number here, because the carousel finds the pressed entry by comparing
 * numbers.
 */
export const SimpleContentSchema = z.object({
  id: z.number(),
  title: z.string().nullish(),
  name: z.string().nullish(),
  description: z.string().nullish(),
  image: MediaSchema.nullish(),
});

/**
 * Name and description may both be missing, so a field with nothing but the name 'Sowing' passes.
 */
export const ContentFieldSchema = z.object({
  id: id.nullish(),
  name: z.string().nullish(),
  description: z.string().nullish(),
});

/**
 * A blank sun requirement passes, but a missing one fails the whole record.
 */
export const HomeHarvestPlantDetailSchema = z.object({
  id,
  name: z.string(),
  botanicalName: z.string(),
  category: z.string(),
  sunRequirement: z.string(),
  waterNeed: z.string().nullish(),
  growingSeason: z.string().nullish(),
  frostTolerance: z.boolean().nullish(),
  soilPreference: z.string().nullish(),
  germinationTime: GrowingDimensionSchema.nullish(),
  timeToHarvest: GrowingDimensionSchema.nullish(),
  spacing: GrowingDimensionSchema.nullish(),
  plantingDepth: GrowingDimensionSchema.nullish(),
  matureHeight: GrowingDimensionSchema.nullish(),
  description: z.string().nullish(),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string(),
  locale: z.string().nullish(),
  images: z.array(MediaSchema),
  thumbnail: MediaSchema,
  categoryImage: MediaSchema.nullish(),
  plantImage: MediaSchema.nullish(),
  diseases: z.array(SimpleContentSchema),
  combativePlants: z.array(SimpleContentSchema),
  companionPlants: z.array(SimpleContentSchema),
  varieties: z.array(SimpleContentSchema),
  beneficialCreatures: z.array(SimpleContentSchema),
  pests: z.array(SimpleContentSchema),
  nutritions: z.array(SimpleContentSchema),
  contentFields: z.array(ContentFieldSchema),
  localizations: z.array(z.unknown()).nullish(),
});

/**
 * Of the envelope only the data is required; success and time may be null or missing.
 */
export const GetHomeHarvestPlantDetailResponseSchema = z.object({
  success: z.boolean().nullish(),
  data: HomeHarvestPlantDetailSchema,
  time: z.string().nullish(),
});

export type HomeHarvestPlantDetail = z.infer<typeof HomeHarvestPlantDetailSchema>;
export type GrowingDimension = z.infer<typeof GrowingDimensionSchema>;
export type SimpleContent = z.infer<typeof SimpleContentSchema>;
