import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

/** The amount of water is in millilitres. */
export const PostWaterCalculatorResponseScheme = ResponseEnvelope(z.object({ result: z.number() }));

export type PostWaterCalculatorResponse = z.infer<typeof PostWaterCalculatorResponseScheme>;
