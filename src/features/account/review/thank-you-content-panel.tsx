import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ReviewButton } from './review-button';

export function ThankYouContentPanel({ onClosePress }: { onClosePress: () => void }) {
  return (
    <View width="100%" centerX space={normalizedSizes.size5}>
      <View centerX space={normalizedSizes.size2}>
        <Text role="heading" variant="headline" weight="bold" center>
          {t('review:rateUs:thankYouTitle')}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
          {t('review:rateUs:thankYouSubtitle')}
        </Text>
      </View>
      <ReviewButton title={t('review:rateUs:closeButton')} onPress={onClosePress} />
    </View>
  );
}
