import type { Shelf, StateFolder } from './state';

/** An answer that stands before the services' own, until it has been given `times` times. */
export interface ScriptedAnswer {
  service: 'api' | 'sign-in' | 'files' | 'config';
  method: string;
  path: string;
  status: number;
  headers: Record<string, string>;
  body: unknown;
  delayMs: number;
  times: number | null;
}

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
