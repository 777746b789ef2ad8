/*
 * Describes the answer that both the paged category and its search are checked against; the types
 * are inferred from the same schemas, so check and type can't drift apart.
 */
import { z } from 'zod';
import { MayLack, PaginationSchema, ResponseEnvelope } from '@/core/schemas';

const CategoryPlantResultSchema = z.object({
  id: z.number(),
  name: z.string(),
  botanicalName: MayLack(z.string(), ''),
  thumbnail: MayLack(
    z.object({ formats: z.object({ small: z.object({ url: z.string() }).nullish() }).nullish() }),
    { formats: null },
  ),
});

/**
 * Without `meta` the page count is taken as 0, and no further page is asked for.
 */
export const GetSearchResponseScheme = ResponseEnvelope(z.array(CategoryPlantResultSchema)).extend({
  meta: z.object({ pagination: PaginationSchema }).optional(),
});

export type CategoryPlantResult = z.infer<typeof CategoryPlantResultSchema>;
export type CategoryPlants = z.infer<typeof GetSearchResponseScheme>;
