/*
 * Draws a tinted row with an optional icon beside a column of an optional title and the text. The
 * caller's style comes last in the list, so it wins over the outline.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { InfoOutlineIcon } from '@/design-system/icons/info-outline-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

type WarningCardProps = {
  title?: string;
  content: string;
  showInfoIcon?: boolean;
  /**
   * Takes the rounded corners away along with the border when false, since both are in the same
   * style.
   */
  outlined?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A tinted note that the reader must not miss. */
export function WarningCard({
  title,
  content,
  showInfoIcon = true,
  outlined = true,
  style,
}: WarningCardProps) {
  // The column's `flex` of 1 gives it the width that the icon leaves, so a long text wraps inside
  // the card.
  return (
    <View
      row
      center
      p={normalizedSizes.size4}
      space={normalizedSizes.size3}
      color={colorTokens.warning.soft}
      style={[outlined && styles.outline, style]}
    >
      {showInfoIcon && <InfoOutlineIcon />}
      <View flex={1}>
        {title && (
          <Text weight="semibold" color={colorTokens.warning.light}>
            {title}
          </Text>
        )}
        <Text variant="footnote2" color={colorTokens.warning.light} style={styles.content}>
          {content}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outline: {
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  content: { marginTop: normalizedSizes.size1 },
});
