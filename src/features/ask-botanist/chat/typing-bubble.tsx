/*
 * Shows three dots, their delays 100 ms apart, in a bubble beside the botanist's picture while an
 * answer is awaited.
 */
import { StyleSheet } from 'react-native';
import { Skeleton, View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { BotanistRow } from './message-bubble';

/**
 * The dots are squares of this size; their corner radius of 6 is more than half of 10, which makes
 * them round.
 */
const DOT = normalize(10);

/** The botanist is thinking. */
export function TypingBubble() {
  // The delays double as React keys, so no two may be equal.
  return (
    <BotanistRow>
      <View row space={normalizedSizes.size1_5} style={styles.bubble}>
        {[0, 100, 200].map((delayMs) => (
          <Skeleton
            key={delayMs}
            delayMs={delayMs}
            width={DOT}
            height={DOT}
            radius={normalize(6)}
            color={colorTokens.foreground.solidPrimary}
          />
        ))}
      </View>
    </BotanistRow>
  );
}

const styles = StyleSheet.create({
  bubble: {
    marginVertical: normalizedSizes.size1,
    padding: normalizedSizes.size4_5,
    borderRadius: normalizedSizes.size4,
    borderTopLeftRadius: normalizedSizes.size1,
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
});
