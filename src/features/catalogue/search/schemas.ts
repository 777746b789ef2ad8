import { z } from 'zod';
import { MayLack, ResponseEnvelope } from '@/core/schemas';

const PlantSearchResultSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: MayLack(
    z.object({ formats: z.object({ thumbnail: z.object({ url: z.string() }).nullish() }).nullish() }),
    { formats: null },
  ),
});

export const GetSearchResponseScheme = ResponseEnvelope(z.array(PlantSearchResultSchema));

export type PlantSearchResult = z.infer<typeof PlantSearchResultSchema>;
