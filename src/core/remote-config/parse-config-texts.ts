import { safeJsonParse } from '../safe-json-parse';

/** The service delivers every value as text; this is what the texts stand for, not yet validated. */
export const parseConfigTexts = (texts: Record<string, string>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, safeJsonParse(text)]));
