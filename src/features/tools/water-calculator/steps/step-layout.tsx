/*
 * Lays out a calculator step: an optional icon and a centred heading in one group, with the step's
 * own controls below at a wider distance.
 */
import type { ReactNode } from 'react';
import { Text, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

/**
 * Both the icon and the children may be left out: the area step has no icon, and the opening step
 * puts its content beside the layout instead of inside it.
 */
type StepLayoutProps = { icon?: ReactNode; title: string; children?: ReactNode };

/** What a step is about, above what it asks. */
export function StepLayout({ icon, title, children }: StepLayoutProps) {
  return (
    <View space={normalizedSizes.size6}>
      <View centerX space={normalizedSizes.size4}>
        {icon}
        <Text role="heading" variant="headline2" weight="bold" center>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}
