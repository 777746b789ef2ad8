import { z } from 'zod';
import { ResponseEnvelope } from '../schemas';

type Credits = { credits?: { creditType: string; balance: number; lastBalanceRefillDate: string }[] };

export const CreditSchema = z.union([
  z.object({
    credits: z
      .array(z.object({ creditType: z.string(), balance: z.number(), lastBalanceRefillDate: z.string() }))
      .optional(),
  }),
  // The server says in words that there are none.
  z.string().transform((): Credits => ({ credits: [] })),
]);

export const CreditResponseScheme = ResponseEnvelope(CreditSchema);
export type CreditResponse = z.infer<typeof CreditResponseScheme>;

export const MigrationSchema = z.object({
  userSession: z.object({ platform: z.string().nullish() }).nullish(),
});

export const MigrationResponseScheme = ResponseEnvelope(MigrationSchema);
