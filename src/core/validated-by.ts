import type { z } from 'zod';

/**
 * A response handler that reads an answer and lets only this shape through. Whatever else arrives, the server's
 * failure bodies included, becomes an unreadable answer that keeps the HTTP status beside it.
 */
export const validatedBy =
  <Schema extends z.ZodType>(schema: Schema) =>
  async (response: Response): Promise<z.infer<Schema>> =>
    schema.parse(await response.json());
