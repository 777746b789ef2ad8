import { StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { HandCameraFilledIcon } from '@/design-system/icons/hand-camera-filled-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Button } from '../button/button';
import { CloseButton } from '../close-button/close-button';
import { ImageBackground } from '../image/image';
import { useCameraPermission } from '../photos/use-camera-permission';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Stands where a camera would be until the user allows it. */
export function NoCameraPermission({ enableCloseButtonTopInsets = false }) {
  const { askPermission } = useCameraPermission();
  return (
    <View flex={1} zIndex={1}>
      <CloseButton enableTopInsets={enableCloseButtonTopInsets} style={styles.topLeft} />
      <ImageBackground source={imageAssets.cameraPermissionBackground} style={styles.picture}>
        <View centerX space={normalizedSizes.size6}>
          <HandCameraFilledIcon width={normalizedSizes.size16} height={normalizedSizes.size16} />
          <View space={normalizedSizes.size2}>
            <Text variant="headline2" weight="bold" center color={colorTokens.base.white}>
              {t('permissions:cameraPermissionTitle')}
            </Text>
            <Text center color={colorTokens.foreground.solidSecondary}>
              {t('permissions:cameraPermissionDescription')}
            </Text>
          </View>
          <Button
            title={t('common:next')}
            variant="tertiaryButton"
            innerViewProps={{
              px: 0,
              radius: normalizedSizes.size8,
              width: normalizedSizes.size44,
              height: normalizedSizes.size13,
              color: 'transparent',
              style: styles.outline,
            }}
            onPress={askPermission}
          />
        </View>
      </ImageBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  topLeft: { right: 'auto', left: 0 },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: normalizedSizesWidth.size8,
    borderRadius: normalizedSizes.size5,
    overflow: 'hidden',
  },
  outline: { borderWidth: 1, borderColor: colorTokens.componentColors.buttons.tertiaryButton.fg },
});
