/*
 * Draws one row of the inbox, which opens its chat on a press and can be swiped aside to uncover
 * the delete button. The swipe and the screen reader's action both lead through the same alert to
 * the same removal. A drag mark shared by the swipe handlers and the press keeps the one gesture
 * from counting as the other.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { logEvent } from '@/analytics/log-event';
import { Image, Text, View } from '@/components';
import { useGestures } from '@/components/sheet/late';
import { t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { deleteChat } from '../chat-records';
import type { InboxEntry } from '../schemas';
import { askToDelete, DeleteAction } from './delete-action';
import { formatMessageDate } from './format-message-date';
import { withoutMarkdown } from './without-markdown';

/** A past chat. A swipe to the left offers to delete it. */
export function InboxItem({ chatId, content }: { chatId: string; content: InboxEntry }) {
  const { Swipeable } = useGestures();
  // Handed to the date text, which depends on the present day: the same message shows a time today
  // and a day tomorrow.
  const now = useNow();
  // Lets the row be closed from code once a removal has ended.
  const row = useRef<SwipeableMethods>(null);
  // A browser takes the end of a drag for a press.
  const isDragged = useRef(false);
  // Turns the label of the delete button into a spinner and blocks a second press while the
  // removal runs.
  const [isDeleting, setIsDeleting] = useState(false);

  // The mark is set when a drag begins and cleared when the row has closed, so a press on a row
  // that stands open does not lead to the chat either.
  const open = () => {
    if (isDragged.current) return;
    playHaptic('light');
    router.navigate({ pathname: '/chat', params: { chatId } });
  };
  // Failure is caught here, so both outcomes reach the last two lines: the spinner stops and the
  // row closes. After a failed removal the chat can thus be opened or swiped again. The event is
  // logged only when the removal succeeded.
  const remove = async () => {
    setIsDeleting(true);
    try {
      await deleteChat(chatId);
      logEvent('btn_ask_botanist_delete');
    } catch (error) {
      console.error('The chat could not be deleted', error);
    }
    setIsDeleting(false);
    // The row may have left the list by now, which empties the ref.
    row.current?.close();
  };

  return (
    <Swipeable
      ref={row}
      friction={2}
      overshootRight={false}
      onSwipeableOpenStartDrag={() => {
        isDragged.current = true;
      }}
      onSwipeableClose={() => {
        isDragged.current = false;
      }}
      renderRightActions={(_progress, translation) => (
        <DeleteAction isLoading={isDeleting} translationAnimation={translation} onDeleteConfirmed={remove} />
      )}
    >
      <Pressable
        role="button"
        style={styles.row}
        // Who uses a screen reader cannot swipe a row aside.
        accessibilityActions={[{ name: 'delete', label: t('common:delete') }]}
        onAccessibilityAction={() => askToDelete(remove)}
        onPress={open}
      >
        <Image source={content.avatarURL ?? imageAssets.aiBotanistAvatar} style={styles.avatar} />
        <View flex={1} space={normalizedSizes.size0_5}>
          <View row centerX style={styles.titleLine}>
            <Text variant="callout" weight="semibold">
              {t('askBotanist:inbox:aiBotanist')}
            </Text>
            <Text variant="caption" color={colorTokens.foreground.solidPrimary}>
              {formatMessageDate(content.date, now)}
            </Text>
          </View>
          <Text variant="footnote" numberOfLines={1} color={colorTokens.foreground.mediumEmphasis}>
            {withoutMarkdown(content.message)}
          </Text>
        </View>
      </Pressable>
    </Swipeable>
  );
}

/**
 * Half of this serves as the corner radius, which makes the picture a circle.
 */
const AVATAR = normalize(42);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizesWidth.size3,
    paddingHorizontal: normalizedSizesWidth.size5,
    paddingVertical: normalizedSizes.size3,
    borderBottomWidth: 0.5,
    borderBottomColor: colorTokens.borders.default,
    backgroundColor: colorTokens.surface.backgroundPrimary,
  },
  titleLine: { justifyContent: 'space-between' },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
});
