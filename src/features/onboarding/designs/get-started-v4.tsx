/*
 * Stacks a hero picture, a rating badge with title and subtitle, and the sign-in prompt. The badge
 * slides in once on mounting, and nothing else on the screen changes. The layout rests on the
 * styles at the end: the hero gives up height, and the welcome block takes whatever is left over.
 */
import { StyleSheet } from 'react-native';
import { FadeInDown } from 'react-native-reanimated';
import { AnimatedView, Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { SignInPrompt } from './sign-in-prompt';

/** A welcome among plants. */
export function GetStartedV4() {
  // With cover and a bottom position, height that does not fit is cut from the top of the hero, so
  // the part next to the welcome block stays in view.
  return (
    <View flex={1} color={colorTokens.surface.backgroundSecondary}>
      <Image
        source={imageAssets.onboarding.getStartedV4Hero}
        contentFit="cover"
        contentPosition="bottom"
        style={styles.hero}
      />
      <View centerX space={normalizedSizes.size3_5} px={normalizedSizes.size5} style={styles.welcome}>
        <AnimatedView entering={FadeInDown.duration(700)}>
          <Image
            source={imageAssets.onboarding.getStartedV4Rating}
            contentFit="contain"
            style={styles.rating}
          />
        </AnimatedView>
        <View centerX space={normalizedSizes.size0_5}>
          <Text variant="title3" weight="bold" center numberOfLines={2}>
            {t('onboarding:getStarted.v4.title')}
          </Text>
          <Text
            variant="body3"
            center
            color={colorTokens.foreground.mediumEmphasis}
            style={{ maxWidth: normalize(337) }}
          >
            {t('onboarding:getStarted.v4.subtitle')}
          </Text>
        </View>
      </View>
      <SignInPrompt texts="onboarding:getStarted.v4" hasHaptic={false} />
    </View>
  );
}

/**
 * The negative margin draws the welcome block up over the lowest 56 of the hero, and it lies on
 * top because it comes later. Its flexGrow pushes the sign-in prompt to the bottom of a tall
 * screen.
 */
const styles = StyleSheet.create({
  // Gives way where a low screen or a long title needs the room.
  hero: { flexShrink: 1, height: normalize(559, 'height') },
  welcome: { flexGrow: 1, marginTop: -normalize(56, 'height') },
  rating: { width: normalize(175), height: normalize(70, 'height') },
});
