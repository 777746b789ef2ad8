import { Pressable, StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Text } from '../text/text';

const { borders, foreground } = colorTokens;

type PagerButtonProps = { text: string; isSelected: boolean; onPress: () => void };

/** One of a row of page tabs that share the row's width. */
export function PagerButton({ text, isSelected, onPress }: PagerButtonProps) {
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      style={[styles.tab, { borderColor: isSelected ? foreground.highEmphasis : borders.default }]}
      onPress={onPress}
    >
      <Text
        variant="callout"
        weight="semibold"
        numberOfLines={1}
        color={isSelected ? foreground.highEmphasis : foreground.solidPrimary}
        style={styles.label}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', paddingVertical: normalizedSizes.size3, borderBottomWidth: 1 },
  label: { maxWidth: normalize(128) },
});
