/*
 * Shows an animation, a text with the plant's name and a bar that fills within a set time. The bar
 * follows the clock and not the request, so a full bar doesn't mean that the plant has been saved;
 * the function given by the owner decides what happens then. There is no close button, and presses
 * on the backdrop are ignored, so the owner has to hide the sheet after a failure as well as after
 * a success.
 */
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar, Sheet, type SheetHandle, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';

type SavingToGardenProcessModalProps = {
  sheetRef: RefObject<SheetHandle | null>;
  /**
   * Only fills in the description; the save itself gets the name elsewhere.
   */
  plantName: string;
  /** Called when the bar is full. The bar fills once more when it is given another function. */
  onProgressCompleted: () => void;
};

/** Shows for a moment that a plant is on its way into the garden. Only its owner closes it. */
export function SavingToGardenProcessModal({
  sheetRef,
  plantName,
  onProgressCompleted,
}: SavingToGardenProcessModalProps) {
  // The length of one filling. A quick answer doesn't shorten it, and a slow one may arrive when
  // the bar is already full.
  const { gardenAnimationDuration } = useAppSelector(selectRemoteConfig).values;
  // With the stack behaviour "replace", the sheet takes the place of the one that is open instead
  // of lying on top of it.
  return (
    <Sheet
      ref={sheetRef}
      isModal
      stackBehavior="replace"
      snapPoints={['80%']}
      enableDynamicSizing={false}
      scrollEnabled
      showClose={false}
      closeOnBackdropPress={false}
    >
      <View centerX space={normalizedSizes.size5} pt={normalizedSizes.size12}>
        <Animation source={animationAssets.saveToGardenAnimation} style={styles.animation} />
        <View centerX space={normalizedSizes.size2}>
          <Text role="heading" variant="headline3" weight="bold" center>
            {t('myGarden:savingToGardenProcessModal.title')}
          </Text>
          <Text variant="body3" center color={colorTokens.foreground.mediumEmphasis}>
            {t('myGarden:savingToGardenProcessModal.description', { plantName })}
          </Text>
        </View>
        <ProgressBar
          width={normalize(353)}
          duration={gardenAnimationDuration}
          gradientColors={[colorTokens.success.default, colorTokens.primary.default]}
          onProgressAnimationCompleted={onProgressCompleted}
        />
      </View>
    </Sheet>
  );
}

/**
 * Only the height is scaled to the screen; the ratio of 1 derives the width from it and keeps the
 * animation square.
 */
const styles = StyleSheet.create({
  animation: { height: normalize(234, 'height'), aspectRatio: 1 },
});
