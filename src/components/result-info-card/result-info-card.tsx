import { type Href, router } from 'expo-router';
import { hasTranslation, richText, t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

export type ResultInfoCardProps = {
  /** A text with a link in its first tag; a finished text shows as it is. */
  i18nKey: string;
  redirectRouteI18nKey: string;
  redirectRouteName: Href;
};

/** Says where else to look, with a link to that screen. */
export function ResultInfoCard({ i18nKey, redirectRouteI18nKey, redirectRouteName }: ResultInfoCardProps) {
  const redirectPageName = hasTranslation(redirectRouteI18nKey)
    ? t(redirectRouteI18nKey)
    : redirectRouteI18nKey;

  const link = (text: string) => (
    <Text
      variant="footnote2"
      weight="medium"
      color={colorTokens.primary.default}
      role="link"
      onPress={() => router.navigate(redirectRouteName)}
    >
      {text}
    </Text>
  );

  return (
    <View center p={normalizedSizes.size6} color={colorTokens.surface.backgroundSecondary}>
      <Text variant="footnote2" center color={colorTokens.foreground.mediumEmphasis}>
        {hasTranslation(i18nKey) ? richText(i18nKey, [link], { redirectPageName }) : i18nKey}
      </Text>
    </View>
  );
}
