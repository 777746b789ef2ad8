import { z } from 'zod';

/** The body of every successful answer of the server. */
export const ResponseEnvelope = <Data extends z.ZodType>(data: Data) =>
  z.object({ success: z.boolean(), time: z.string(), data });

export type ResponseEnvelope<Data> = { success: boolean; time: string; data: Data };

/**
 * What the catalogue may lack of a single plant, such as a picture that was deleted: the plant must not take the others
 * of its list with it. What it is known by never goes through this, so an answer that has changed as a whole still fails.
 */
export const MayLack = <Schema extends z.ZodType, StandIn>(schema: Schema, standIn: StandIn) =>
  schema.nullish().transform((value) => value ?? standIn);

/** A plant's picture of which an answer tells the address alone; empty where there is none. */
export const PictureSchema = MayLack(z.object({ url: MayLack(z.string(), '') }), { url: '' });

/** One rendition of a catalogue image. */
export const MediaFormatSchema = z.object({
  ext: z.string(),
  url: z.string(),
  hash: z.string(),
  mime: z.string(),
  name: z.string(),
  path: z.string().nullable(),
  size: z.number(),
  width: z.number(),
  height: z.number(),
});

/** A catalogue image. Only its address can be relied on. */
export const MediaSchema = z.object({
  id: z.union([z.number(), z.string()]),
  name: z.string().optional(),
  alternativeText: z.string().nullish(),
  caption: z.string().nullish(),
  width: z.number().nullish(),
  height: z.number().nullish(),
  formats: z.record(z.string(), MediaFormatSchema.nullable()).nullish(),
  hash: z.string().nullish(),
  ext: z.string().nullish(),
  mime: z.string().nullish(),
  size: z.number().nullish(),
  url: z.string(),
  previewUrl: z.string().nullish(),
  provider: z.string().nullish(),
  provider_metadata: z.unknown().optional(),
  createdAt: z.string().nullish(),
  updatedAt: z.string().nullish(),
});
export type Media = z.infer<typeof MediaSchema>;

/** A catalogue image as the stricter answers send it: everything but its texts for readers is there. */
export const FullMediaSchema = z.object({
  id: z.number(),
  name: z.string(),
  alternativeText: z.string().nullable(),
  caption: z.string().nullable(),
  width: z.number(),
  height: z.number(),
  hash: z.string(),
  ext: z.string(),
  mime: z.string(),
  size: z.number(),
  url: z.string(),
  previewUrl: z.string().nullable(),
  provider: z.string(),
  provider_metadata: z.unknown().optional(),
  createdAt: z.string(),
  updatedAt: z.string(),
});

export const PaginationSchema = z.object({
  page: z.number(),
  pageSize: z.number(),
  pageCount: z.number(),
  total: z.number(),
});
