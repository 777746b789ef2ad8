import { z } from 'zod';
import { MediaSchema, PaginationSchema } from '@/core/schemas';

const id = z.union([z.number(), z.string()]);

export const HomeHarvestPlantSchema = z.object({
  id,
  name: z.string(),
  /** Groups the plants, and is shown as it comes. */
  category: z.string(),
  thumbnail: MediaSchema.nullish(),
  images: z.array(MediaSchema).nullish(),
  categoryImage: MediaSchema.nullish(),
  plantImage: MediaSchema.nullish(),
});

export const GetAllHomeHarvestPlantsResponseSchema = z.object({
  success: z.boolean(),
  data: z.array(HomeHarvestPlantSchema).catch([]),
  time: z.string().optional(),
  meta: z.object({ pagination: PaginationSchema }).optional(),
});

export type HomeHarvestPlant = z.infer<typeof HomeHarvestPlantSchema>;
