import type { ComponentType } from 'react';

/** What a `*.gallery.tsx` beside a component exports by default: one picture for each of its states. */
export type Gallery = { title: string; states: Record<string, ComponentType> };
