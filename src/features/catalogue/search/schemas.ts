import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

const PlantSearchResultSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: z.string(),
  thumbnail: z.object({
    formats: z.object({ thumbnail: z.object({ url: z.string() }).optional() }).nullable(),
  }),
});

export const GetSearchResponseScheme = ResponseEnvelope(z.array(PlantSearchResultSchema));

export type PlantSearchResult = z.infer<typeof PlantSearchResultSchema>;
