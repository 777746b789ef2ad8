/*
 * Shows where the current screen stands in the flow, as a row of dots built from the step configs.
 * The pathname decides both whether the row appears and which dot is highlighted.
 */
import { usePathname } from 'expo-router';
import { StyleSheet } from 'react-native';
import { View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { useOnboardingStepConfig, useOnboardingStepConfigs } from '../use-onboarding-steps';

/** One dot for each screen of the flow that takes part. */
export function Pagination() {
  const pathname = usePathname();
  const steps = useOnboardingStepConfigs();
  // A pathname without a step config gives undefined here and hides the row, just as
  // showPagination being false does.
  const isTakingPart = useOnboardingStepConfig(pathname)?.showPagination;
  if (!isTakingPart) return null;
  const { highEmphasis, ghostEmphasis } = colorTokens.foreground;
  return (
    <View
      row
      space={normalizedSizes.size2}
      p={normalizedSizes.size2}
      radius={normalizedSizes.size4}
      color={colorTokens.tertiary.light}
      style={styles.pill}
    >
      {steps
        .filter(({ showPagination }) => showPagination)
        .map(({ screen }) => (
          <View
            key={screen}
            width={normalizedSizes.size2}
            height={normalizedSizes.size2}
            radius={normalizedSizes.size1}
            color={screen === pathname ? highEmphasis : ghostEmphasis}
          />
        ))}
    </View>
  );
}

/**
 * Keeps the pill as wide as its dots; by default it would stretch across the column.
 */
const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });
