/*
 * Draws the centred title and paler subtitle that open both the sign-in and the forgotten-password
 * step, with the space beneath them included, so the forms add none.
 */
import { Text, View } from '@/components';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';

export function StepHeader({ title, subtitle }: { title: string; subtitle: string }) {
  return (
    <View centerX space={normalizedSizes.size2} px={normalizedSizesWidth.size15} pb={normalizedSizes.size5}>
      <Text variant="headline" weight="semibold" center>
        {title}
      </Text>
      <Text variant="footnote" center color={colorTokens.foreground.mediumEmphasis}>
        {subtitle}
      </Text>
    </View>
  );
}
