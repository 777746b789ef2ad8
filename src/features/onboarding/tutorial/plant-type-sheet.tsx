/*
 * Shows a sheet over the tutorial's camera with two ways on: stay and photograph the prepared
 * plant, or leave for the real camera. The first only hides the sheet and keeps the tutorial
 * running; the second completes it in the store.
 */
import { router } from 'expo-router';
import { useRef } from 'react';
import { logEvent } from '@/analytics';
import { Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppDispatch } from '@/core/hooks';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Animation } from '@/platform/animation';
import { setTutorialState } from './slice';

/** Offers a prepared plant to those who have none at hand. */
export function PlantTypeSheet() {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);

  // Leaves `tutorialState` alone, since the tutorial goes on: the user still has to press the
  // shutter behind the sheet.
  const tryExample = () => {
    logEvent('lnd_tutorial_try_example_tapped');
    logEvent('tutorial_dummy_process_start');
    sheet.current?.hide();
  };
  const identifyRealPlant = () => {
    logEvent('lnd_tutorial_identify_real_plant_tapped');
    // Has to happen here, because this way never reaches the step that otherwise completes the
    // tutorial, and home would go on showing its overlay.
    dispatch(setTutorialState('completed'));
    // Replaces the tutorial screen, so going back from the real camera doesn't return to the
    // prepared one.
    router.replace({ pathname: '/identification-camera', params: { referrer: 'tutorial' } });
  };

  // The sheet reports its position through `onChange`. Index 0 counts as shown and logs the event;
  // other values, as when it hides, log nothing.
  return (
    <Sheet
      ref={sheet}
      hasBackdrop={false}
      showHandle={false}
      onChange={(index) => index === 0 && logEvent('lnd_tutorial_prepared_plant_shown')}
    >
      <View centerX space={normalizedSizes.size4}>
        <Animation source={animationAssets.single} style={styles.guide} />
        <View centerX space={normalizedSizes.size1}>
          <Text variant="headline2" weight="bold" center>
            {t('tutorial:step1.title')}
          </Text>
          <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
            {t('tutorial:step1.description')}
          </Text>
        </View>
        <View space={normalizedSizes.size2} style={styles.buttons}>
          <Button title={t('tutorial:step1.tryExample')} onPress={tryExample} />
          <Button variant="secondaryButton" title={t('tutorial:step1.tryReal')} onPress={identifyRealPlant} />
        </View>
      </View>
    </Sheet>
  );
}

const styles = {
  guide: { width: normalizedSizes.size24, height: normalizedSizes.size24 },
  buttons: { alignSelf: 'stretch' },
} as const;
