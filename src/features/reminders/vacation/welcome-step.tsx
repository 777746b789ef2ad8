/*
 * Greets with a heading, a picture and a line of text. It has no state or handlers, as the button
 * that leads on is in the sheet's footer. The picture is the one part that gives way on a low
 * screen.
 */
import { StyleSheet } from 'react-native';
import { Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_HEIGHT } from '@/design-system/tokens/size-rule';
import { PlaneIcon } from '../icons/plane-icon';

export const WelcomeStep = () => (
  <View centerX space={normalizedSizes.size6} pt={normalizedSizes.size8}>
    <View centerX space={normalizedSizes.size2}>
      <Text variant="callout" color={colorTokens.foreground.mediumEmphasis}>
        {t('vacationMode:welcomeTo')}
      </Text>
      <PlaneIcon />
      <Text role="heading" center variant="headline" weight="bold">
        {t('vacationMode:vacationMode')}
      </Text>
    </View>
    <Image source={imageAssets.vacationWelcome} contentFit="contain" style={styles.picture} />
    <Text center variant="body3" color={colorTokens.foreground.mediumEmphasis}>
      {t('vacationMode:perfectForYou')}
    </Text>
  </View>
);

// On a low screen, what the texts and the button leave of the sheet, which is 80 % as high as the screen.
const side = Math.max(0, Math.min(normalize(263), 0.8 * SCREEN_HEIGHT - normalize(400)));

/**
 * The picture is a square. If normalize() left numbers unchanged, a screen 900 high would give
 * 320, cut to 263, one of 800 would give 240, and one of 480 would give -16, raised to 0. The side
 * is worked out once, when the module loads.
 */
const styles = StyleSheet.create({ picture: { width: side, height: side } });
