import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';

export const UserDeleteResponseScheme = ResponseEnvelope(z.object({}));
export type UserDeleteResponse = z.infer<typeof UserDeleteResponseScheme>;
