/*
 * Leads through three steps with one button, where currentStep picks the part of the film, the
 * texts and the names of the logged events. Each press moves one step on, and a press on the last
 * step hands over to handleNavigation. Each part of the film starts at the second where the one
 * before ends, so the picture runs on without a gap.
 */
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button, Text, Video, View } from '@/components';
import { t } from '@/core/translations';
import { videoAssets } from '@/design-system/assets/video-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { ChangingText } from './changing-text';
import { FadingEdge } from './fading-edge';
import { SignInPrompt } from './sign-in-prompt';

/** One film in three parts, and what is said to each. The times belong to the film. */
const steps = [
  { texts: 'onboarding:getStartedV5.step1', film: { startSeconds: 0, endSeconds: 4.04 } },
  { texts: 'onboarding:getStartedV5.step2', film: { startSeconds: 4.04, endSeconds: 7.75 } },
  {
    texts: 'onboarding:getStartedV5.step3',
    film: { startSeconds: 7.75, endSeconds: Number.POSITIVE_INFINITY },
  },
] as const;
/**
 * With three steps this is 2, the highest index that currentStep reaches.
 */
const LAST_STEP = steps.length - 1;

/** A second press within this time would pass over a step unread. */
const PRESS_LOCK_MS = 800;

/** A welcome that shows in three steps what the application does. */
export function GetStartedV5() {
  const { bottom } = useSafeAreaInsets();
  const { handleNavigation } = useOnboardingNavigation();
  const [currentStep, setCurrentStep] = useState(0);
  // A ref, since it changes at once: two quick presses could both read the same old state before
  // the next render.
  const isLocked = useRef(false);

  // Step 0 is not logged here; arriving at step 1 sends lnd_onboarding_1.
  useEffect(() => {
    if (currentStep > 0) logEvent(`lnd_onboarding_${currentStep}`, {}, 'all');
  }, [currentStep]);

  // A press 300 ms after the last accepted one returns before the haptic and the event, so it
  // leaves no trace.
  const press = () => {
    if (isLocked.current) return;
    isLocked.current = true;
    setTimeout(() => {
      isLocked.current = false;
    }, PRESS_LOCK_MS);

    playHaptic('medium');
    // Three accepted presses log btn_get_started, btn_onboarding_1 and btn_onboarding_2. The third
    // also navigates, and passes the skip flag because btn_get_started was logged by the first.
    logEvent(currentStep === 0 ? 'btn_get_started' : `btn_onboarding_${currentStep}`, {}, 'all');
    if (currentStep < LAST_STEP) setCurrentStep(currentStep + 1);
    else handleNavigation({ pressArea: 'button', skipBtnGetStartedEvent: true });
  };

  // The box around the sign-in prompt keeps its height after step 0, so the film and the button do
  // not jump when the prompt goes.
  return (
    <View flex={1} color={colorTokens.surface.backgroundSecondary}>
      <Hero currentStep={currentStep} />
      <View px={normalizedSizes.size5} pb={bottom + normalizedSizes.size5} space={normalizedSizes.size3_5}>
        <View center height={normalize(24, 'height')}>
          {currentStep === 0 && <SignInPrompt texts="onboarding:getStartedV5" />}
        </View>
        <Button title={t(currentStep === 0 ? 'common:getStarted' : 'common:continue')} onPress={press} />
      </View>
    </View>
  );
}

function Hero({ currentStep }: { currentStep: number }) {
  // The assertion holds because press raises currentStep only while it is below LAST_STEP.
  const { texts, film } = steps[currentStep]!;
  return (
    <View flex={1}>
      <View flex={1}>
        <Video source={videoAssets.GetStartedV5Video} loop={false} part={film} />
        <FadingEdge height={48} />
      </View>
      <ChangingText step={currentStep} height={normalize(91, 'height')} duration={500}>
        <Text variant="title3" weight="bold" center>
          {t(`${texts}.title`)}
        </Text>
        <Text center color={colorTokens.foreground.mediumEmphasis}>
          {t(`${texts}.subtitle`)}
        </Text>
      </ChangingText>
    </View>
  );
}
