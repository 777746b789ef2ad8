import { DeeplinkOnboarding } from '@/analytics';
import { useAppSelector } from '@/core/hooks';
import { type TranslationKey, t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { StepHero } from './step-hero';

/** Step 1 by what brought the user here: an advertisement may have promised something of its own. */
const onboardingContentMapper: { step1: Record<string, { titleI18nKey: TranslationKey; image: number }> } = {
  step1: {
    default: {
      titleI18nKey: 'onboarding:step1.step1v1.title',
      image: imageAssets.onboarding.onboarding,
    },
    [DeeplinkOnboarding.WEED]: {
      titleI18nKey: 'onboarding:weed.step1.title',
      image: imageAssets.onboarding.weedOnboardingStep1,
    },
  },
};

export function Step1V1() {
  const variant = useAppSelector((state) => state.analytics.deeplinkOnboardingType) ?? 'default';
  const content = onboardingContentMapper.step1[variant];
  return content ? <StepHero image={content.image} title={t(content.titleI18nKey)} /> : null;
}

export function Step2V1() {
  return <StepHero image={imageAssets.onboarding.onboarding2} title={t('onboarding:step2.step2v1.title')} />;
}

export function Step3V1() {
  return <StepHero image={imageAssets.onboarding.onboarding3} title={t('onboarding:step3.step3v1.title')} />;
}
