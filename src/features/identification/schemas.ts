/*
 * Describes the server's answers for plants, diseases and mushrooms as zod schemas and derives the
 * TypeScript types from them, so a changed field reaches both the check and the types. Each entry
 * schema is wrapped as an array in the common response envelope.
 */
import { z } from 'zod';
import { FullMediaSchema, MayLack, MediaFormatSchema, PictureSchema, ResponseEnvelope } from '@/core/schemas';

/**
 * `formats` may be null, but when it is an object it must hold `small`; the other sizes may be
 * missing.
 */
export const PostPlantIdentificationSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string(),
  poisonousToHumans: z.boolean(),
  poisonousToAnimals: z.boolean(),
  featured: z.boolean().nullable(),
  locale: z.string(),
  thumbnail: PictureSchema,
  images: MayLack(
    z.array(
      FullMediaSchema.extend({
        formats: z
          .object({
            small: MediaFormatSchema,
            large: MediaFormatSchema.optional(),
            medium: MediaFormatSchema.optional(),
            thumbnail: MediaFormatSchema.optional(),
          })
          .nullable(),
      }),
    ),
    [],
  ),
});

/** A null entry is an honest answer: nothing was recognised. */
export const PostDiseaseIdentificationSchema = z
  .object({
    id: z.number(),
    name: z.string(),
    featured: z.unknown().optional(),
    createdAt: z.string(),
    updatedAt: z.string(),
    publishedAt: z.string(),
    locale: z.string(),
    thumbnail: PictureSchema,
  })
  .nullable();

export const PostMushroomIdentificationSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: PictureSchema,
});

export const PostPlantIdentificationResponseScheme = ResponseEnvelope(z.array(PostPlantIdentificationSchema));
/**
 * An answer of `[null]` passes here, while a null entry fails the plant and mushroom schemas.
 */
export const PostDiseaseIdentificationResponseScheme = ResponseEnvelope(
  z.array(PostDiseaseIdentificationSchema),
);
export const PostMushroomIdentificationResponseScheme = ResponseEnvelope(
  z.array(PostMushroomIdentificationSchema),
);

export type PlantIdentification = z.infer<typeof PostPlantIdentificationSchema>;
type DiseaseIdentification = NonNullable<z.infer<typeof PostDiseaseIdentificationSchema>>;
type MushroomIdentification = z.infer<typeof PostMushroomIdentificationSchema>;
/**
 * No field names the kind. By these types, a disease is the one without `botanicalName`, and a
 * mushroom has no `createdAt`.
 */
export type IdentificationResult = PlantIdentification | DiseaseIdentification | MushroomIdentification;
/**
 * Null is let in again here, so readers of an answer must deal with it before they treat an entry
 * as a result.
 */
export type IdentificationAnswer = ResponseEnvelope<(IdentificationResult | null)[]>;
