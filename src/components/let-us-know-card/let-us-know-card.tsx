import { StyleSheet } from 'react-native';
import { openMailAppForFeedback } from '@/core/feedback-mail';
import { richText, t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

/** Ends a detail page: whoever finds a mistake on it can write to us. */
export function LetUsKnowCard() {
  const link = (text: string) => (
    <Text
      variant="footnote2"
      weight="bold"
      color={colorTokens.primary.default}
      role="link"
      onPress={() => void openMailAppForFeedback()}
    >
      {text}
    </Text>
  );
  return (
    <View style={styles.container}>
      <Text variant="footnote2" center color={colorTokens.foreground.lowEmphasis}>
        {richText('letUsKnow:title', [link], { redirectPageName: t('letUsKnow:redirectTitle') })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingVertical: normalizedSizes.size6, paddingHorizontal: normalizedSizes.size10 },
});
