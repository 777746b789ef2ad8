/** A failure that an endpoint finds by itself, with the machine code that its feature compares. */
export type CustomQueryError = { status: 'CUSTOM_ERROR'; error: string; data: unknown };

export const customQueryError = (error: string, data: unknown): CustomQueryError => ({
  status: 'CUSTOM_ERROR',
  error,
  data,
});
