import type { ComponentType, ReactNode } from 'react';
import { normalizedSizes } from '@/design-system/tokens';
import { View } from '../view/view';

/** What a `*.gallery.tsx` beside a component exports by default: one picture for each of its states. */
export type Gallery = { title: string; states: Record<string, ComponentType> };

export const GALLERY_MARGIN = normalizedSizes.size5;

/** For what reaches from edge to edge on its screens: takes back the margin that the gallery leaves. */
export function FullWidth({ children }: { children: ReactNode }) {
  return <View style={{ marginHorizontal: -GALLERY_MARGIN }}>{children}</View>;
}
