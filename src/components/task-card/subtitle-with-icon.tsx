import type { ComponentType } from 'react';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

type SubtitleWithIconProps = { value: string; color?: string; Icon?: ComponentType<IconProps> };

export function SubtitleWithIcon({
  value,
  color = colorTokens.success.default,
  Icon,
}: SubtitleWithIconProps) {
  return (
    <View row centerX space={normalizedSizes.size1_5}>
      {Icon && <Icon width={normalizedSizes.size4} height={normalizedSizes.size4} color={color} />}
      <Text variant="caption" weight="medium" color={color}>
        {value}
      </Text>
    </View>
  );
}
