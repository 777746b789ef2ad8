/*
 * Describes a note and the requests and answers about it. The types are inferred from the schemas,
 * so the two cannot drift apart.
 */
import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

/**
 * A text may be null or missing, and so may a photo's address, while its path is required.
 */
export const PlantNoteScheme = z.object({
  _id: z.string(),
  userId: z.string(),
  /** The garden plant's record. */
  plantId: z.string(),
  body: z.string().nullish(),
  /** Where the photos lie in the file store. */
  imagePaths: z.array(z.string()),
  status: z.number(),
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
  /** Their addresses, in the same order. */
  imageUrls: z.array(z.string().nullable()).optional(),
});

export const CreatePlantNoteRequestSchema = z.object({
  plantId: z.string(),
  body: z.string().nullish(),
  imagePaths: z.array(z.string()),
});
/**
 * An update has the same body as a creation, so it carries the whole list of photos.
 */
export const UpdatePlantNoteParamsSchema = z.object({
  noteId: z.string(),
  body: CreatePlantNoteRequestSchema,
});

export const GetPlantNotesResponseScheme = ResponseEnvelope(z.array(PlantNoteScheme));
export const CreatePlantNoteResponseSchema = ResponseEnvelope(PlantNoteScheme);
/**
 * Accepts an object with any keys, even an empty one.
 */
export const DeletePlantNotesResponseScheme = ResponseEnvelope(z.looseObject({}));

export type PlantNote = z.infer<typeof PlantNoteScheme>;
export type CreatePlantNoteRequest = z.infer<typeof CreatePlantNoteRequestSchema>;
export type UpdatePlantNoteParams = z.infer<typeof UpdatePlantNoteParamsSchema>;
