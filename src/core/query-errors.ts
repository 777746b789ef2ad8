/** A failure that an endpoint finds by itself, with the machine code that its feature compares. */
export type CustomQueryError = { status: 'CUSTOM_ERROR'; error: string; data: unknown };

export const customQueryError = (error: string, data: unknown): CustomQueryError => ({
  status: 'CUSTOM_ERROR',
  error,
  data,
});

export const hasProp = <Key extends string>(value: unknown, key: Key): value is Record<Key, unknown> =>
  typeof value === 'object' && value !== null && key in value;

export const isFetchBaseQueryError = (value: unknown) => hasProp(value, 'status');

export const isFetchBaseQueryErrorWithData = (value: unknown): value is { status: unknown; data: unknown } =>
  isFetchBaseQueryError(value) && hasProp(value, 'data');

/** Whether a change did not happen. The server also refuses one in an answer that looks like a success. */
export const hasFailed = ({ data, error }: { data?: unknown; error?: unknown }) =>
  error !== undefined || (hasProp(data, 'success') && data.success === false);
