/*
 * Shows the plant's main text in an expandable box under a translated heading. The ref is on the
 * view around both, so scrolling to it brings the heading along.
 */
import type { Ref } from 'react';
import type { View as NativeView } from 'react-native';
import { ExpandableTextBox, Text, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';

export function Overview({ content, ref }: { content: string; ref?: Ref<NativeView> }) {
  return (
    <View ref={ref} my={normalizedSizes.size2}>
      <Text role="heading" variant="body3" weight="semibold">
        {t('plantDetail:sections.overview')}
      </Text>
      <ExpandableTextBox content={content} />
    </View>
  );
}
