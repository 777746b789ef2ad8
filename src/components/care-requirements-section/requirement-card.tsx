import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

/** A tile that shares its row evenly with the next one. */
export function RequirementCard({ title, subtitle }: { title: string; subtitle: string }) {
  return (
    <View
      flex={1}
      center
      py={normalizedSizes.size5}
      radius={normalizedSizes.size4}
      color={colorTokens.secondary.default}
    >
      <Text variant="callout" weight="bold" center>
        {title}
      </Text>
      <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
        {subtitle}
      </Text>
    </View>
  );
}
