/*
 * Draws one row of a form: an icon, a title above the current choice, and a chevron. It keeps no
 * state, and a press anywhere on the row goes to `onPress`.
 */
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text, View } from '@/components';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type TaskOptionProps = {
  title: string;
  /** What is chosen. */
  subtitle: string;
  /**
   * A component rather than a finished element, so that the row itself sets the size and colour.
   */
  Icon: ComponentType<IconProps>;
  onPress: () => void;
};

export function TaskOption({ title, subtitle, Icon, onPress }: TaskOptionProps) {
  // The text column takes the width that is left, which keeps the chevron at the far edge. The
  // subtitle is held to one line, so a long choice is cut off instead of making the row taller.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Icon
        width={normalizedSizes.size6}
        height={normalizedSizes.size6}
        color={colorTokens.foreground.solidPrimary}
      />
      <View flex={1} space={normalizedSizes.size0_5}>
        <Text variant="body2" weight="bold">
          {title}
        </Text>
        <Text variant="footnote" numberOfLines={1} color={colorTokens.foreground.mediumEmphasis}>
          {subtitle}
        </Text>
      </View>
      <ChevronRight />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size4,
    paddingVertical: normalizedSizes.size4,
    borderBottomWidth: 0.5,
    borderColor: colorTokens.borders.default,
  },
});
