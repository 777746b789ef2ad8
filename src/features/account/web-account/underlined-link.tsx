/*
 * Draws an underlined text that acts as a button and is announced as one.
 */
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Text } from '@/components';

/**
 * Of the touchable's props only hitSlop is let through, so callers can widen the touch area but
 * not change the look.
 */
type UnderlinedLinkProps = Pick<TouchableOpacityProps, 'hitSlop'> & { text: string; onPress: () => void };

export function UnderlinedLink({ text, ...touchable }: UnderlinedLinkProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...touchable} style={styles.link}>
      <Text variant="callout" style={styles.text}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center' },
  text: { textDecorationLine: 'underline' },
});
