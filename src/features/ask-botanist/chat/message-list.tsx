import { useEffect, useRef } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { View } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import type { StoredMessage } from '../endpoints';
import { MessageSender } from '../schemas';
import { MessageBubble } from './message-bubble';
import { TypingBubble } from './typing-bubble';

type MessageListProps = {
  /** Newest first. */
  messages: StoredMessage[];
  isTyping: boolean;
  /** The answer that came while the page was open, and when: it types itself out. */
  latestAnswer?: { key: string; since: number };
};

/** The thread. It opens at its newest message, and a short one begins at the top. */
export function MessageList({ messages, isTyping, latestAnswer }: MessageListProps) {
  const list = useRef<FlatList>(null);
  const newest = messages[0];

  useEffect(() => {
    // Whoever asks wants to see what comes of it; an answer leaves a reader where he is.
    if (newest?.value.role === MessageSender.USER)
      list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [newest?.key, newest?.value.role]);

  return (
    <FlatList
      ref={list}
      inverted
      data={messages}
      keyExtractor={keyOf}
      renderItem={({ item: { key, value } }) => (
        <View>
          {value.content.map((content, index) => (
            <MessageBubble
              // biome-ignore lint/suspicious/noArrayIndexKey: the items of a message keep their places
              key={`${content.type}-${index}`}
              content={content}
              role={value.role}
              typedSince={key === latestAnswer?.key ? latestAnswer.since : undefined}
            />
          ))}
        </View>
      )}
      ListHeaderComponent={isTyping ? TypingBubble : null}
      maintainVisibleContentPosition={{
        minIndexForVisible: 0,
        autoscrollToTopThreshold: normalizedSizes.size15,
      }}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      onScrollBeginDrag={Keyboard.dismiss}
    />
  );
}

const keyOf = ({ key }: StoredMessage) => key;

const styles = StyleSheet.create({
  // Upside down: the end of the content is its top on the screen.
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: normalizedSizesWidth.size4,
    paddingVertical: normalizedSizes.size2,
  },
});
