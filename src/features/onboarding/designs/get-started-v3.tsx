/*
 * Lays out a static welcome: three figures in laurel wreaths at the top, then the greeting and the
 * sign-in prompt at the bottom. It holds no state and draws no button to go on. The rows differ
 * only in their texts and title size, so they share one component, and the wreath is a single leaf
 * image used twice.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes, type TextVariant } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { SignInPrompt } from './sign-in-prompt';

/** A welcome by numbers: how many people trust the application. */
export function GetStartedV3() {
  // Only the top inset is added here, on top of the fixed padding, to keep the first row clear of
  // the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <View
      flex={1}
      color={colorTokens.surface.backgroundSecondary}
      pt={top + normalizedSizes.size14}
      px={normalizedSizes.size5}
      style={styles.screen}
    >
      <TrustedRows />
      <View space={normalize(80, 'height')}>
        <WelcomeReveal />
        <SignInPrompt texts="onboarding:getStartedV3" variant="body3" />
      </View>
    </View>
  );
}

/**
 * The first row names no titleVariant and so gets the default, 'headline'; the other two ask for
 * 'title3'.
 */
function TrustedRows() {
  return (
    <View space={normalizedSizes.size8}>
      <TrustStatRow
        title={t('onboarding:getStartedV3.trustUsersTitle')}
        subtitle={t('onboarding:getStartedV3.trustUsersSubtitle')}
      />
      <TrustStatRow
        title={t('onboarding:getStartedV3.trustRatingsTitle')}
        subtitle={t('onboarding:getStartedV3.trustRatingsSubtitle')}
        titleVariant="title3"
      />
      <TrustStatRow
        title={t('onboarding:getStartedV3.trustRankTitle')}
        subtitle={t('onboarding:getStartedV3.trustRankSubtitle')}
        titleVariant="title3"
      />
    </View>
  );
}

type TrustStatRowProps = { title: string; subtitle: string; titleVariant?: TextVariant };

/** A number between two halves of a laurel wreath. */
function TrustStatRow({ title, subtitle, titleVariant = 'headline' }: TrustStatRowProps) {
  // Only the subtitle goes through unbroken, which puts a word joiner on both sides of each en
  // dash. A range such as 2019–2023 thus moves to the next line whole, while a plain hyphen is
  // left as it is.
  return (
    <View row center>
      <Leaf />
      <View space={normalizedSizes.size1} style={styles.stat}>
        <Text variant={titleVariant} weight="bold" center numberOfLines={2}>
          {title}
        </Text>
        <Text variant="callout" weight="semibold" center numberOfLines={2}>
          {unbroken(subtitle)}
        </Text>
      </View>
      <Leaf isMirrored />
    </View>
  );
}

/** Lines must not end between two years. */
const unbroken = (text: string) => text.replace(/–/g, '\u2060–\u2060');

/**
 * The right-hand leaf is the same picture flipped by a scaleX of -1. Unmirrored, the style array
 * holds false, which React Native ignores.
 */
const Leaf = ({ isMirrored = false }) => (
  <Image
    source={imageAssets.onboarding.blueLeaf}
    contentFit="contain"
    accessibilityIgnoresInvertColors
    style={[styles.leaf, isMirrored && styles.mirrored]}
  />
);

function WelcomeReveal() {
  return (
    <View>
      <Text variant="headline" weight="bold" center>
        {t('onboarding:getStartedV3.welcomeLine1')}
      </Text>
      <Text variant="headline" weight="bold" center>
        {t('onboarding:getStartedV3.welcomeLine2')}
      </Text>
    </View>
  );
}

/**
 * With space-between, the screen's two children go to its top and bottom; a third would land in
 * the middle. A row is at most 190 + 2 × 50 = 290 wide before normalize, and on a narrower screen
 * the text column shrinks.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'space-between' },
  // Longer texts take a second line: the wreath is to close around them.
  stat: { flexShrink: 1, minWidth: 0, maxWidth: normalize(190) },
  leaf: { width: normalize(50), height: normalize(80, 'height') },
  mirrored: { transform: [{ scaleX: -1 }] },
});
