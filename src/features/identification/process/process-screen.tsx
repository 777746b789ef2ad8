import type { ImageSource } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, ImageBackground, ProgressStep, Text, View } from '@/components';
import { type TranslationKey, t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';

const steps: TranslationKey[] = ['process:step1', 'process:step2', 'process:step3'];
export const PROCESS_STEPS = steps.length;

type ProcessScreenProps = { photo?: ImageSource | string | number; completedSteps: number };

/** What an identification looks like while it runs: the photo under a scanner, and the steps that are done. */
export function ProcessScreen({ photo, completedSteps }: ProcessScreenProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={imageAssets.processBackground}
      style={[styles.screen, { paddingTop: top + normalizedSizes.size12_5 }]}
    >
      <StatusBar style="light" />
      <View centerX space={normalizedSizes.size6}>
        <View style={styles.frame}>
          {photo && <Image source={photo} style={StyleSheet.absoluteFill} />}
          <Animation source={animationAssets.identifyScanAnimation} loop style={StyleSheet.absoluteFill} />
        </View>
        <View centerX space={normalizedSizes.size2}>
          <Text variant="headline2" weight="bold" center color={colorTokens.base.white}>
            {t('process:title')}
          </Text>
          <Text center color={colorTokens.foreground.solidSecondary}>
            {t('process:description')}
          </Text>
        </View>
      </View>
      <View flex={1} space={normalizedSizes.size5}>
        {steps.map((step, index) => (
          <ProgressStep key={step} text={t(step)} isCompleted={index < completedSteps} />
        ))}
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: normalizedSizes.size12,
    // Dark from the first frame, while the picture is still loading.
    backgroundColor: colorTokens.base.black,
  },
  frame: {
    width: normalize(197),
    height: normalize(260),
    borderRadius: normalizedSizes.size2,
    overflow: 'hidden',
  },
});
