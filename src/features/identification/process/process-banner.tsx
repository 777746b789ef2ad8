import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { selectIdentification } from '../slice';

/** The photo being looked at, with a scanner moving over it. */
export function ProcessBanner() {
  const { capturedImages } = useAppSelector(selectIdentification);
  // The photos are let go while this screen is still sliding away.
  const [photo] = useState(capturedImages[0]);
  return (
    <View centerX space={normalizedSizes.size6}>
      <View style={styles.frame}>
        {photo && <Image source={photo.originalPhotoURL} style={StyleSheet.absoluteFill} />}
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
  );
}

const styles = StyleSheet.create({
  frame: {
    width: normalize(197),
    height: normalize(260),
    borderRadius: normalizedSizes.size2,
    overflow: 'hidden',
  },
});
