import { z } from 'zod';
import type { Shelf, StateFolder } from './state';

/** An answer that stands before the services' own, until it has been given `times` times. */
export const ScriptedAnswerSchema = z.object({
  service: z.enum(['api', 'sign-in', 'files', 'config']).default('api'),
  method: z.string().toUpperCase().default('GET'),
  path: z.string().min(1),
  /** 0 cuts the connection. */
  status: z.union([z.literal(0), z.int().min(200).max(599)]).default(200),
  headers: z.record(z.string(), z.coerce.string()).default({}),
  body: z.unknown().default({}),
  delayMs: z.number().min(0).default(0),
  times: z.int().min(1).nullable().default(null),
});
export type ScriptedAnswer = z.infer<typeof ScriptedAnswerSchema>;

export interface Settings {
  answers: ScriptedAnswer[];
  remoteConfig: Record<string, string>;
  /** What a phone would answer; the page's own defaults hold for what is missing. */
  device: Record<string, unknown>;
  /** An ISO time that stands for now, or null for the real one. */
  clock: string | null;
}

export function openSettings(state: StateFolder): Shelf<Settings> {
  return state.shelf('settings', () => ({ answers: [], remoteConfig: {}, device: {}, clock: null }));
}
