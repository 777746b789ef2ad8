import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Text } from '../text/text';
import { View } from '../view/view';

export type ToxicityCardProps = { Icon: ReactNode; title: string; subtitle: string };

export function ToxicityCard({ Icon, title, subtitle }: ToxicityCardProps) {
  return (
    <View
      width={normalize(170)}
      p={normalizedSizes.size4}
      space={normalizedSizes.size4}
      radius={normalizedSizes.size4}
      style={styles.border}
    >
      {Icon}
      <View>
        <Text variant="callout" weight="bold">
          {title}
        </Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ border: { borderWidth: 0.5, borderColor: colorTokens.borders.default } });
