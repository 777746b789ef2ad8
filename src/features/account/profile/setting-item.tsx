/*
 * Draws one pressable row of the settings page: icon or spinner, title, optional value and a hint
 * at the end. The presence of `label` chooses between a row that copies and one that leads
 * somewhere. It keeps no state; the parent says when it is loading, and what a press does.
 */
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Spinner, Text, View } from '@/components';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { CopyIcon } from './icons';

const { borders, foreground } = colorTokens;
/**
 * Used for icon and spinner alike, so that a row with an icon keeps its title in place when
 * loading begins.
 */
const ICON_SIZE = normalize(23);

type SettingItemProps = {
  title: string;
  /** Something to copy, rather than a place to go to. */
  label?: string;
  Icon?: ComponentType<IconProps>;
  /**
   * Colours the title alone; icon, spinner and hint have fixed colours.
   */
  color?: string;
  /**
   * Also disables the row, so a second press can't start the same work again.
   */
  loading?: boolean;
  onPress: () => void;
};

export function SettingItem({
  title,
  label,
  Icon,
  color = foreground.highEmphasis,
  loading = false,
  onPress,
}: SettingItemProps) {
  // Tests for undefined, not for emptiness: an empty id from `Settings` still makes a row to copy.
  const isCopied = label !== undefined;
  const Hint = isCopied ? CopyIcon : ChevronRight;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      disabled={loading}
      style={styles.row}
      onPress={onPress}
    >
      {loading ? (
        <Spinner size="small" color={foreground.highEmphasis} style={styles.spinner} />
      ) : (
        Icon && <Icon width={ICON_SIZE} height={ICON_SIZE} color={foreground.highEmphasis} />
      )}
      <View flex={isCopied ? 1 : undefined}>
        <Text variant="callout" weight="medium" color={color}>
          {title}
        </Text>
      </View>
      <Text variant="caption2" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Hint color={foreground.lowEmphasis} />
    </TouchableOpacity>
  );
}

/**
 * The label is drawn even when there is none: its `flex: 1` then fills the row and pushes the
 * chevron to the end. With a label the title takes `flex: 1` too, and the two share the room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size4,
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    borderBottomWidth: 1,
    borderBottomColor: borders.default,
  },
  spinner: { width: ICON_SIZE, height: ICON_SIZE },
  label: { flex: 1 },
});
