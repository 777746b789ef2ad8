import { z } from 'zod';
import { ResponseEnvelope } from '../schemas';

// The server says in words that there are none. A union of both forms would not say which field is wrong.
export const CreditSchema = z.preprocess(
  (data) => (typeof data === 'string' ? { credits: [] } : data),
  z.object({
    credits: z
      .array(z.object({ creditType: z.string(), balance: z.number(), lastBalanceRefillDate: z.string() }))
      .optional(),
  }),
);

export const CreditResponseScheme = ResponseEnvelope(CreditSchema);
export type CreditResponse = z.infer<typeof CreditResponseScheme>;

export const MigrationSchema = z.object({
  userSession: z.object({ platform: z.string().nullish() }).nullish(),
});

export const MigrationResponseScheme = ResponseEnvelope(MigrationSchema);
