/*
 * Asks for confirmation before a chat is deleted and draws the red button that slides in behind a
 * swiped row. A press on the button only opens the alert; the caller's callback runs from its
 * destructive choice. The question stands apart from the button so that a row can put it without a
 * swipe.
 */
import { Pressable, StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedView, Spinner, Text } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizesWidth } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';

const DELETE_ACTION_WIDTH = normalizedSizesWidth.size21;

/** Asks first: a chat does not come back. */
export const askToDelete = (onDeleteConfirmed: () => void) =>
  showAlert(t('common:warning'), t('askBotanist:inbox:deleteAlert'), [
    { text: t('common:cancel'), style: 'cancel' },
    { text: t('common:delete'), style: 'destructive', onPress: onDeleteConfirmed },
  ]);

type DeleteActionProps = {
  isLoading: boolean;
  /** How far the row has been dragged. */
  translationAnimation: SharedValue<number>;
  /**
   * Runs after the alert is confirmed, not on the press itself.
   */
  onDeleteConfirmed: () => void;
};

/** Comes in from the right as its row is dragged aside. */
export function DeleteAction({ isLoading, translationAnimation, onDeleteConfirmed }: DeleteActionProps) {
  // The translation is negative on a drag to the left. Were the button 80 wide, it would stand 80
  // to the right at rest, 50 after a drag of -30 and flush at -80.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateX: translationAnimation.get() + DELETE_ACTION_WIDTH }],
  }));
  return (
    <AnimatedView width={DELETE_ACTION_WIDTH} color={colorTokens.warning.default} style={following}>
      <Pressable
        role="button"
        disabled={isLoading}
        style={styles.button}
        onPress={() => askToDelete(onDeleteConfirmed)}
      >
        {isLoading ? (
          <Spinner size="small" color={colorTokens.base.white} />
        ) : (
          <Text variant="footnote" weight="semibold" color={colorTokens.base.white}>
            {t('common:delete')}
          </Text>
        )}
      </Pressable>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
