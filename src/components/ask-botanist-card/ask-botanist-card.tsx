/*
 * Draws a card in two halves: a picture banner with a headline, and below it a bordered strip with
 * an icon, two lines of text and a button. Only the button reacts to a press. It calls
 * `dismissTo`, which goes back to the botanist route when that is in the history and otherwise
 * replaces the current screen. The texts come from the translations, so the card needs no props.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { SpeechBubbleIcon } from '@/design-system/icons/speech-bubble-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { BadgeButton } from '../badge-button/badge-button';
import { ImageBackground } from '../image/image';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Invites to the AI botanist. */
export function AskBotanistCard() {
  // The middle column of the strip has `flex={1}` and takes the width that the icon and the button
  // leave, so a long translation wraps there and does not push the button out.
  return (
    <View>
      <ImageBackground source={imageAssets.askBotanistBanner} style={styles.banner}>
        <Text
          variant="footnote"
          weight="semibold"
          color={colorTokens.componentColors.buttons.switchButtons.fgDisabled}
        >
          {t('askBotanist:card.headerTitle')}
        </Text>
        <Text variant="title3" weight="bold" color={colorTokens.base.white} style={styles.title}>
          {t('askBotanist:card.headerSubtitle')}
        </Text>
      </ImageBackground>
      <View row centerX style={styles.strip}>
        <View
          center
          width={normalizedSizes.size12}
          height={normalizedSizes.size12}
          radius={normalizedSizes.size3}
          color={colorTokens.primary.default}
        >
          <SpeechBubbleIcon width={normalizedSizes.size8} height={normalizedSizes.size8} />
        </View>
        <View flex={1}>
          <Text variant="footnote" weight="bold">
            {t('askBotanist:card.title')}
          </Text>
          <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis}>
            {t('askBotanist:card.subtitle')}
          </Text>
        </View>
        <BadgeButton
          title={t('common:get')}
          textProps={{ variant: 'footnote2', weight: 'bold' }}
          style={styles.pill}
          // A tab: a detail page above the tabs must go, or a second tab bar would open over it.
          onPress={() => router.dismissTo('/ask-botanist')}
        />
      </View>
    </View>
  );
}

/**
 * The banner rounds its top corners and the strip its bottom ones by the same size, so the two
 * have to change together to read as one card. The strip leaves out its top border, where the
 * picture already forms the edge. `pill` clears the side margin that a `BadgeButton` brings, since
 * the strip's gap and padding already space it.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: normalize(110, 'height'),
    justifyContent: 'flex-end',
    padding: normalizedSizes.size4,
    borderTopLeftRadius: normalizedSizes.size4,
    borderTopRightRadius: normalizedSizes.size4,
    overflow: 'hidden',
  },
  // Keeps clear of the plant in the picture.
  title: { maxWidth: '90%' },
  strip: {
    gap: normalizedSizes.size3,
    paddingVertical: normalizedSizes.size3,
    paddingHorizontal: normalizedSizes.size4,
    borderWidth: 0.5,
    borderTopWidth: 0,
    borderColor: colorTokens.borders.default,
    borderBottomLeftRadius: normalizedSizes.size4,
    borderBottomRightRadius: normalizedSizes.size4,
  },
  pill: { marginHorizontal: 0 },
});
