import type { ReactNode } from 'react';
import { Text, View } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';

/** Some of a plant's settings, under their title. */
export const SettingsPanel = ({ title, children }: { title: string; children: ReactNode }) => (
  <View space={normalizedSizes.size3}>
    <Text role="heading" variant="body3" weight="semibold">
      {title}
    </Text>
    {children}
  </View>
);
