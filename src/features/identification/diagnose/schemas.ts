/*
 * Describes the catalogue of plant problems as the server sends it. Problems and their groups
 * refer to each other, and the type used by the screens is derived from the schema.
 */
import { z } from 'zod';
import { MediaSchema } from '@/core/schemas';

export const DiagnosisProfileSchema = z.object({
  title: z.string(),
  images: z.array(MediaSchema),
  description: z.string(),
});

/** A plant problem: a disease or a pest. */
export const DiagnosisSchema = z.object({
  id: z.union([z.number(), z.string()]),
  name: z.string(),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string(),
  locale: z.string(),
  // A getter, because DiseaseSchema is declared further down and a plain property would read it
  // too early.
  get category() {
    return DiseaseSchema.optional();
  },
  thumbnail: MediaSchema,
  featured: z.boolean().nullish(),
  profile: z.array(DiagnosisProfileSchema).optional(),
});

/** A group of plant problems. */
export const DiseaseSchema = z.object({
  name: z.string(),
  title: z.string(),
  get diagnoses() {
    return z.array(DiagnosisSchema).optional();
  },
});

/**
 * If the list does not fit the schema, even through a single record, data becomes an empty list
 * and the answer still passes.
 */
export const GetDiseaseResponseScheme = z.object({
  success: z.boolean(),
  time: z.string(),
  data: z.array(DiagnosisSchema).catch([]),
});

export type Diagnosis = z.infer<typeof DiagnosisSchema>;
