import { StyleSheet } from 'react-native';
import { View } from '@/design-system/primitives/view';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { useOnboardingFlow } from '../use-onboarding-flow';

/** One dot for each screen of the flow that takes part. */
export function Pagination() {
  const { pathname, steps, currentStep } = useOnboardingFlow();
  if (!currentStep?.showPagination) return null;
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

const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });
