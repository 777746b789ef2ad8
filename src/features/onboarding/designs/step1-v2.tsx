import calSans from '@assets/fonts/cal-sans.ttf';
import { useFonts } from 'expo-font';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { AppIcon, Image, Text, View } from '@/components';
import { type TranslationKey, t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorPrimitives, colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const titleLines: TranslationKey[] = [
  'onboarding:step1.step1v2.titleLine1',
  'onboarding:step1.step1v2.titleLine2',
  'onboarding:step1.step1v2.titleLine3',
];

export function Step1V2() {
  // Only these lines are set in it, so it comes with them.
  const [isFontLoaded, fontError] = useFonts({ 'CalSans-Regular': calSans });
  return (
    <View flex={1} center px={normalizedSizes.size5}>
      <StatusBar style="light" />
      <Image
        source={imageAssets.onboarding.onboardingStepBg}
        contentFit="cover"
        transition={0}
        style={styles.background}
      />
      <AppIcon variant="withGradient" />
      <View py={normalizedSizes.size5} style={{ opacity: isFontLoaded || fontError ? 1 : 0 }}>
        {titleLines.map((key) => (
          <Text key={key} center numberOfLines={1} color={colorTokens.base.white} style={styles.titleLine}>
            {t(key)}
          </Text>
        ))}
      </View>
      <Text variant="body3" center color={colorTokens.base.white}>
        {t('onboarding:step1.step1v2.subtitle')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  background: {
    ...StyleSheet.absoluteFill,
    // The footer lies below it, on a light ground.
    borderBottomLeftRadius: normalizedSizes.size8,
    borderBottomRightRadius: normalizedSizes.size8,
  },
  titleLine: {
    fontFamily: 'CalSans-Regular',
    fontSize: normalize(60),
    lineHeight: normalize(64),
    // Cal Sans has a single cut, a semibold. Asked for by that weight, it would be thickened once more.
    fontWeight: 'normal',
    letterSpacing: 0,
    textShadowColor: colorPrimitives.alphaBlack60,
    textShadowOffset: { width: 0, height: 6 },
    textShadowRadius: 12,
  },
});
