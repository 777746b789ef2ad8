import type { VideoSource } from 'expo-video';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text, Video, View } from '@/components';
import { t } from '@/core/translations';
import { videoAssets } from '@/design-system/assets/video-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { FadingEdge } from './fading-edge';

/** A sentence, and below it the film that shows what it means. */
function StepHeroVideo({ source, title }: { source: VideoSource; title: string }) {
  const { top } = useSafeAreaInsets();
  return (
    <View flex={1} color={colorTokens.surface.backgroundSecondary} pt={top}>
      <View px={normalizedSizes.size5} pt={normalizedSizes.size8} pb={normalizedSizes.size4}>
        <Text variant="headline" weight="semibold" center numberOfLines={2}>
          {title}
        </Text>
      </View>
      <View flex={1}>
        <Video source={source} loop={false} fadeInOnReady />
        <FadingEdge edge="top" height={32} />
        <FadingEdge height={32} />
      </View>
    </View>
  );
}

export const Step1V3 = () => (
  <StepHeroVideo source={videoAssets.OnboardingStep1Video} title={t('onboarding:step1.step1v3.title')} />
);

export const Step2V2 = () => (
  <StepHeroVideo source={videoAssets.OnboardingStep2Video} title={t('onboarding:step2.step2v2.title')} />
);

export const Step3V3 = () => (
  <StepHeroVideo source={videoAssets.OnboardingStep3Video} title={t('onboarding:step3.step3v3.title')} />
);
