/*
 * Runs a welcome whose whole state is the number of presses. That count starts the video, picks
 * the texts and the button's title, and decides whether a press stays here or navigates. The
 * screen brings its own button and bottom inset, as the footer is hidden on get-started for flow
 * v2.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button, Text, Video, View } from '@/components';
import { t } from '@/core/translations';
import { videoAssets } from '@/design-system/assets/video-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { ChangingText } from './changing-text';
import { PlantCount } from './plant-count';

/** A welcome in two stages: the first press sets the picture in motion, the second leads on. */
export function GetStartedV2() {
  const { bottom } = useSafeAreaInsets();
  const { handleNavigation } = useOnboardingNavigation();
  const [presses, setPresses] = useState(0);

  // Here presses is still the count before this press, even after setPresses. The first press sees
  // 0, logs the event and stays; the next sees 1 and navigates.
  const press = () => {
    setPresses(presses + 1);
    if (presses === 0) logEvent('btn_get_started', {}, 'all');
    else handleNavigation({ pressArea: 'button' });
  };

  // The count is also the step of ChangingText, which uses it as a key: going from 0 to 1 mounts a
  // new block, and that is what plays the fades.
  return (
    <View flex={1} color={colorTokens.surface.backgroundSecondary}>
      <Video source={videoAssets.GetStartedV2Video} loop={false} autoPlay={false} play={presses > 0} />
      <ChangingText step={presses} height={normalize(120, 'height')} duration={700}>
        {presses === 1 ? <CareTitle /> : <WelcomeTitle />}
      </ChangingText>
      <View px={normalizedSizes.size5} pb={bottom + normalizedSizes.size5}>
        <Button title={t(presses === 0 ? 'common:getStarted' : 'common:continue')} onPress={press} />
      </View>
    </View>
  );
}

/**
 * PlantCount sits inside the Text of Description, so it has to render something that may be nested
 * in text.
 */
function WelcomeTitle() {
  return (
    <>
      <Title>{t('onboarding:getStartedV2.title')}</Title>
      <Description>
        <PlantCount design="getStartedV2" />
      </Description>
    </>
  );
}

function CareTitle() {
  return (
    <>
      <Title>{t('onboarding:getStartedV2.titleStep2')}</Title>
      <Description>{t('onboarding:getStartedV2.descriptionStep2')}</Description>
    </>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text variant="headline2" weight="bold" center>
    {children}
  </Text>
);

/**
 * Takes any node, unlike Title, because one caller passes a component and the other a string.
 */
const Description = ({ children }: { children: React.ReactNode }) => (
  <Text variant="body" center color={colorTokens.foreground.mediumEmphasis}>
    {children}
  </Text>
);
