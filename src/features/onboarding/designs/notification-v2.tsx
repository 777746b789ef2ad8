import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { icon4 } = colorTokens.componentColors.buttons.secondaryButton;

/** Prepares for the system's question, which the footer's button asks. */
export function NotificationV2() {
  const { top } = useSafeAreaInsets();
  return (
    <View
      flex={1}
      color={colorTokens.surface.backgroundSecondary}
      pt={top + normalizedSizes.size13}
      space={normalizedSizes.size22}
    >
      <View space={normalizedSizes.size3} px={normalize(48)}>
        <View space={normalizedSizes.size0_5}>
          <Text variant="title3" weight="bold" center color={icon4}>
            {t('onboarding:step2.step2v3.title')}
          </Text>
          <Text weight="semibold" center color={colorTokens.foreground.mediumEmphasis}>
            {t('onboarding:step2.step2v3.subtitle')}
          </Text>
        </View>
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
          {t('onboarding:step2.step2v3.description')}
        </Text>
      </View>
      <Image
        source={imageAssets.onboarding.onboardingNotificationDialog}
        contentFit="contain"
        style={styles.dialog}
      />
    </View>
  );
}

const styles = StyleSheet.create({ dialog: { width: '100%', aspectRatio: 131 / 104 } });
