/*
 * Stacks a heading row over arbitrary content inside a thin border. The heading takes an optional
 * icon and title, and the content is either wrapped in a text or drawn as given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View, type ViewProps } from '../view/view';

type ContentBoxProps = {
  title?: string;
  Icon?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread after the box's own props, so a style or space given here replaces the box's value as a
   * whole instead of merging with it.
   */
  viewProps?: ViewProps;
};

/** A bordered box with a heading; a plain text inside takes the secondary text style. */
export function ContentBox({ title, Icon, children, style, viewProps }: ContentBoxProps) {
  // Just a single string is wrapped. Text mixed with expressions arrives as an array and is drawn
  // as it is, so it must bring its own Text.
  return (
    <View space={normalizedSizes.size2} style={[styles.container, style]} {...viewProps}>
      <View row centerX space={normalizedSizes.size2}>
        {Icon}
        {title && (
          <Text variant="body3" weight="semibold">
            {title}
          </Text>
        )}
      </View>
      {typeof children === 'string' ? (
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
});
