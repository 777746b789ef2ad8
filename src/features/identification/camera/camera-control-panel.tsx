import { Pressable, StyleSheet, TouchableOpacity } from 'react-native';
import { Image, View } from '@/components';
import { t } from '@/core/translations';
import { useGatheredPresses } from '@/core/use-gathered-presses';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { CameraShotIcon } from './icons/camera-shot-icon';
import { InfoIcon } from './icons/info-icon';

type CameraControlPanelProps = {
  /** A disabled shutter looks like any other. */
  isShutterDisabled?: boolean;
  onCameraShotPress: () => void;
  onGalleryPress: () => void;
  onInfoPress: () => void;
};

export function CameraControlPanel({
  isShutterDisabled,
  onCameraShotPress,
  onGalleryPress,
  onInfoPress,
}: CameraControlPanelProps) {
  const { press: shoot } = useGatheredPresses(onCameraShotPress, 750);
  return (
    <View row centerX px={normalizedSizesWidth.size8} pt={normalizedSizes.size2}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('askBotanist:photos')}
        onPress={onGalleryPress}
      >
        <Image source={imageAssets.tutorialGallery} style={styles.gallery} />
      </TouchableOpacity>
      <View flex={1} centerX>
        <Pressable
          role="button"
          aria-label={t('identification:addPlantModal.cameraTitle')}
          style={({ pressed }) => pressed && styles.pressed}
          disabled={isShutterDisabled}
          onPress={shoot}
        >
          <CameraShotIcon />
        </Pressable>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('identification:tips.title')}
        style={styles.info}
        onPress={onInfoPress}
      >
        <InfoIcon width={ICON_SIZE} height={ICON_SIZE} />
      </TouchableOpacity>
    </View>
  );
}

const ICON_SIZE = normalize(25);
const BUTTON_SIZE = ICON_SIZE + 2 * normalize(10);

const styles = StyleSheet.create({
  gallery: { width: BUTTON_SIZE, height: BUTTON_SIZE, borderRadius: normalizedSizes.size2 },
  pressed: { transform: [{ scale: 0.92 }] },
  info: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.tertiary.dark,
  },
});
