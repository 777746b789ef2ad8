/*
 * Reads the server's mushroom records and settles their loose ends on the way in, so that the page
 * gets a list of characteristics in any case and never a deadly mushroom marked as edible.
 * Characteristics are normalised as part of the record, and the rule on deadliness runs once the
 * whole record has passed.
 */
import { z } from 'zod';
import { MayLack, MediaSchema, ResponseEnvelope } from '@/core/schemas';

/**
 * The title stands in for a name left out, so 'Cap Shape' alone gets the name 'cap shape', but a
 * null name fails. The icon map relies on the lowercase.
 */
export const CharacteristicSchema = z
  .object({
    id: z.union([z.number(), z.string()]),
    title: z.string(),
    content: z.string().nullish(),
    description: z.string().nullish(),
    name: z.string().optional(),
  })
  .transform(({ id, title, content, description, name = title }) => ({
    id,
    title,
    name: name.toLowerCase(),
    content: content ?? description ?? '',
  }));
/**
 * Inferred from the output of the transform, so name and content are plain strings here.
 */
export type Characteristic = z.infer<typeof CharacteristicSchema>;

/**
 * The three harm flags are required: a record silent on one of them is refused, not filled in.
 */
const MushroomRecordSchema = z.object({
  id: z.union([z.number(), z.string()]),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: MediaSchema.nullish(),
  images: z.array(MediaSchema).nullish(),
  isEdible: z.boolean(),
  isPoisonous: z.boolean(),
  isDeadly: z.boolean(),
  characteristics: z
    .array(CharacteristicSchema)
    .nullish()
    .transform((characteristics) => characteristics ?? []),
  lookAlike: MediaSchema.nullish(),
  locale: z.string().optional(),
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
  publishedAt: z.string().optional(),
  description: z.string().nullish(),
});

/** A record may say of a mushroom that it kills and leave the rest out. */
export const GetMushroomDetailSchema = MushroomRecordSchema.transform((mushroom) =>
  mushroom.isDeadly ? { ...mushroom, isPoisonous: true, isEdible: false } : mushroom,
);

export const GetMushroomDetailResponseSchema = ResponseEnvelope(GetMushroomDetailSchema);
export type GetMushroomDetailResponse = z.infer<typeof GetMushroomDetailResponseSchema>;
