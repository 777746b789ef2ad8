/*
 * Describes a disease twice: the schemas check the record as the server sends it, and
 * `DiseaseDetailContent` is the smaller shape made from it for the page.
 */
import { z } from 'zod';
import { FullMediaSchema, MayLack, MediaFormatSchema, ResponseEnvelope } from '@/core/schemas';

const ProfileEntrySchema = z.object({ id: z.number(), title: z.string(), description: z.string() });

/**
 * Each size may be absent, but `formats` itself must be there, even if empty.
 */
const ThumbnailSchema = FullMediaSchema.extend({
  provider_metadata: z.string().nullable(),
  formats: z.object({
    large: MediaFormatSchema.optional(),
    small: MediaFormatSchema.optional(),
    medium: MediaFormatSchema.optional(),
    thumbnail: MediaFormatSchema.optional(),
  }),
});

/**
 * `nullable` isn't `optional`: a `featured` of `null` passes, a record without the key fails.
 */
export const GetDiseaseDetailSchema = z.object({
  id: z.number(),
  name: z.string(),
  featured: z.boolean().nullable(),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string(),
  locale: z.string(),
  thumbnail: MayLack(ThumbnailSchema, null),
  profile: z.array(ProfileEntrySchema),
});

export const GetDiseaseDetailResponseScheme = ResponseEnvelope(GetDiseaseDetailSchema);
export type GetDiseaseDetailResponse = z.infer<typeof GetDiseaseDetailResponseScheme>;

export type DiseaseProfileEntry = z.infer<typeof ProfileEntrySchema>;

export type DiseaseDetailContent = {
  id: number;
  name: string;
  overview: string;
  /**
   * Urls in the order large, small, medium, thumbnail; empty without a picture.
   */
  images: string[];
  profiles: DiseaseProfileEntry[];
};
