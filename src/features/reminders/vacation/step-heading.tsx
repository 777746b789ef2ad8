import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

/** Leaves room at its right for the sheet's own close button. */
export const StepHeading = ({ step }: { step: 'step1' | 'step2' | 'step3' }) => (
  <View space={normalizedSizes.size1} pr={normalizedSizes.size12}>
    <Text variant="footnote" weight="bold" color={colorTokens.primary.default}>
      {t(`vacationMode:${step}.title`)}
    </Text>
    <Text role="heading" variant="headline3" weight="bold">
      {t(`vacationMode:${step}.subtitle`)}
    </Text>
  </View>
);
