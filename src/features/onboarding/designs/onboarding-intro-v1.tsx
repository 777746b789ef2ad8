import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnimatedView, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { useOnboardingNavigation } from '../use-onboarding-navigation';

const ENTRY_MS = 500;
const HOLD_MS = 1500;
const EXIT_MS = 650;
const SCENE_MS = ENTRY_MS + HOLD_MS + EXIT_MS;

const scenes: ReactNode[] = [<Greeting key="greeting" />, <Offer key="offer" />, <Wish key="wish" />];

/** Three sentences that come and go, and lead on by themselves. */
export function OnboardingIntroV1() {
  const { handleNavigation } = useOnboardingNavigation();
  const [scene, setScene] = useState(0);

  const endScene = useEffectEvent(() => {
    if (scene < scenes.length - 1) setScene(scene + 1);
    else handleNavigation({ isAutoNavigate: true });
  });
  useEffect(() => {
    const timer = setTimeout(() => endScene(), SCENE_MS);
    return () => clearTimeout(timer);
  }, [scene]);

  return (
    <View flex={1} center style={styles.screen}>
      <AnimatedView key={scene} style={styles.scene}>
        {scenes[scene]}
      </AnimatedView>
    </View>
  );
}

function Greeting() {
  return (
    <View centerX space={normalizedSizes.size1} width={normalize(312)}>
      <Text variant="largeTitle3" weight="semibold" center>
        {t('onboarding:step1.step1v4.scene1Greeting')}
      </Text>
      <View row center space={normalizedSizes.size1}>
        <Text variant="headline" weight="bold">
          {t('onboarding:step1.step1v4.scene1WelcomeText')}
        </Text>
        <Text
          variant="headline"
          weight="bold"
          color={colorTokens.componentColors.buttons.secondaryButton.icon4}
        >
          {t('onboarding:step1.step1v4.scene1AppName')}
        </Text>
      </View>
    </View>
  );
}

function Offer() {
  return (
    <Text variant="headline" weight="bold" center style={{ width: normalize(312) }}>
      {t('onboarding:step1.step1v4.scene2Title')}
    </Text>
  );
}

function Wish() {
  return (
    <Text variant="headline" weight="bold" center>
      {t('onboarding:step1.step1v4.scene3Title')}
    </Text>
  );
}

const at = (milliseconds: number) => `${(100 * milliseconds) / SCENE_MS}%` as const;

const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  scene: {
    animationName: {
      from: {
        opacity: 0,
        transform: [{ scale: 0.3 }],
        animationTimingFunction: 'ease-out',
      },
      [at(ENTRY_MS)]: { opacity: 1, transform: [{ scale: 1 }] },
      [at(ENTRY_MS + HOLD_MS)]: {
        opacity: 1,
        transform: [{ scale: 1 }],
        animationTimingFunction: 'ease-in',
      },
      to: { opacity: 0, transform: [{ scale: 2.4 }] },
    },
    animationDuration: SCENE_MS,
    animationFillMode: 'both',
  },
});
