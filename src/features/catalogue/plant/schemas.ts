import { z } from 'zod';
import { FullMediaSchema, MayLack, MediaFormatSchema, ResponseEnvelope } from '@/core/schemas';

const PlantContentItemSchema = z.object({
  id: z.number(),
  title: z.string(),
  description: z.string(),
  name: z.string(),
});

const FaqEntrySchema = z.object({ id: z.number(), question: z.string(), description: z.string() });

const ImageSchema = FullMediaSchema.extend({
  formats: z.record(z.string(), MediaFormatSchema).nullable(),
});

const PlantSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  createdAt: z.string(),
  updatedAt: z.string(),
  publishedAt: z.string(),
  poisonousToHumans: z.boolean().nullish(),
  poisonousToAnimals: z.boolean().nullish(),
  featured: z.boolean().nullish(),
  locale: z.string(),
  featuredLabel: z.string().nullable(),
  thumbnail: MayLack(ImageSchema, null),
  images: MayLack(z.array(ImageSchema), []),
  data: z.array(PlantContentItemSchema),
  faq: z.array(FaqEntrySchema).nullable(),
  scientificClassification: z
    .object({
      id: z.number(),
      order: z.string(),
      genus: z.string(),
      family: z.string(),
      class: z.string(),
      phylum: z.string(),
    })
    .nullable(),
  careRequirements: z.array(PlantContentItemSchema).nullable(),
  details: z.array(PlantContentItemSchema).nullable(),
  gardenPlant: z
    .object({
      groupId: z.string().nullable(),
      plantId: z.string().nullable(),
      plantName: z.string().nullable(),
    })
    .nullable(),
});

export const GetPlantDetailResponseScheme = ResponseEnvelope(PlantSchema);
export type PlantDetailResponse = z.infer<typeof PlantSchema>;

export type FaqEntry = z.infer<typeof FaqEntrySchema>;

export type PlantContentItem = {
  id: number;
  title: string;
  description: string;
  /** The kind of text, by which pages pick an icon; the on-device classifier knows none. */
  name?: string;
};

/** Everything that the detail screen shows of one catalogue plant, from the server or the on-device classifier. */
export type PlantDetailContent = {
  id: number;
  name: string;
  botanicalName: string;
  poisonousToHumans: boolean;
  poisonousToAnimals: boolean;
  /** The first one stands for the plant elsewhere. */
  images: string[];
  /** A small rendition of each image, where the server has one. */
  previews?: (string | undefined)[];
  overview: string | null;
  info: PlantContentItem[];
  faq: FaqEntry[] | null;
  scientificClassification: { className: string; valueText: string | number }[] | null;
  careRequirements: PlantDetailResponse['careRequirements'];
  details: PlantDetailResponse['details'];
  /** The user's own copy of this plant. */
  gardenPlant: PlantDetailResponse['gardenPlant'];
};
