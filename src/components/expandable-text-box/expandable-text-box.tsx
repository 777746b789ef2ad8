/*
 * Shows a text whole when it is short, or its beginning with an inline link that switches between
 * part and whole. Whether there is a link depends only on the length of the content, and what it
 * does depends on local state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

/**
 * The limit itself still counts as short: 260 characters show whole, 261 show 260 and the link.
 * The cut goes by count and may fall within a word.
 */
const SHORT_TEXT_LENGTH = 260;

/** A bordered text that shows its beginning until the reader wants the rest. */
export function ExpandableTextBox({ title, content }: { title?: string; content: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Taken from the full content, so the link stays after expanding and can fold the text again.
  const isLong = content.length > SHORT_TEXT_LENGTH;
  return (
    <View style={styles.container}>
      {title && (
        <Text variant="body3" weight="semibold">
          {title}
        </Text>
      )}
      <View row style={styles.textContainer}>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {isExpanded ? content : content.slice(0, SHORT_TEXT_LENGTH)}
          {isLong && ' '}
          {isLong && (
            <Text
              variant="footnote"
              color={colorTokens.primary.default}
              role="link"
              onPress={() => setIsExpanded(!isExpanded)}
            >
              {t(isExpanded ? 'common:showLess' : 'common:learnMore')}
            </Text>
          )}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    marginTop: normalizedSizes.size2,
    paddingVertical: normalizedSizes.size3,
    paddingHorizontal: normalizedSizes.size4,
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
  },
  textContainer: { flexWrap: 'wrap', gap: normalizedSizes.size1 },
});
