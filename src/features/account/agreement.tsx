/*
 * Shows the sentence of consent with its two links, whose addresses come from the remote
 * configuration and so can change while the app runs.
 */
import { Text } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { richText } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { WebPageLink } from './forms/web-page-link';

const color = colorTokens.foreground.lowEmphasis;

/** Says that going on means agreeing to the terms. */
export function Agreement() {
  const { termsUrl, privacyPolicyUrl } = useAppSelector(selectRemoteConfig).values;
  // Takes the address first and the text later, because the words to be linked come from the
  // translation; the list below gives terms, then privacy policy.
  const linkTo = (uri: string) => (text: string) => (
    <WebPageLink uri={uri} variant="caption2" weight="medium" color={color}>
      {text}
    </WebPageLink>
  );
  return (
    <Text variant="caption2" center color={color} style={{ paddingTop: normalizedSizes.size2_5 }}>
      {richText('onboarding:getStartedV3:agreement', [linkTo(termsUrl), linkTo(privacyPolicyUrl)])}
    </Text>
  );
}
