/*
 * Draws one content item of a message. A photo goes to its own bubble, a user's text is shown just
 * as it was typed, and any other text is handed to Answer inside a BotanistRow, next to the
 * avatar. The typing bubble uses the same row, so the waiting dots stand where the answer will
 * appear.
 */
import { StyleSheet } from 'react-native';
import { Image, Text, View } from '@/components';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, fonts, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { type ChatContentItem, MessageSender } from '../schemas';
import { Answer } from './answer';
import { ImageMessageBubble } from './image-message-bubble';

type MessageBubbleProps = {
  content: ChatContentItem;
  role: MessageSender;
  /** When an answer began to type itself out. */
  typedSince?: number;
};

export function MessageBubble({ content, role, typedSince }: MessageBubbleProps) {
  // The type is checked before the role, so below this line the content is known to hold text.
  if (content.type === 'image') return <ImageMessageBubble refPath={content.url} />;
  if (role === MessageSender.USER) {
    return (
      <View style={[styles.bubble, styles.question]}>
        <Text variant="callout" color={colorTokens.base.white} style={styles.typed}>
          {content.text}
        </Text>
      </View>
    );
  }
  // Only this branch uses typedSince; photos and questions appear at once.
  return (
    <BotanistRow>
      <View style={[styles.bubble, styles.answer]}>
        <Answer text={content.text} typedSince={typedSince} />
      </View>
    </BotanistRow>
  );
}

/** What the botanist says stands beside his picture. */
export function BotanistRow({ children }: { children: React.ReactNode }) {
  return (
    <View row space={normalizedSizesWidth.size2}>
      <Image source={imageAssets.aiBotanistAvatar} style={styles.avatar} />
      {children}
    </View>
  );
}

const RADIUS = normalizedSizes.size6;
/**
 * The smaller radius goes to the upper corner on the speaker's side: right for a question, left
 * for an answer.
 */
const SENDER_RADIUS = normalizedSizes.size1_5;

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '80%',
    marginVertical: normalizedSizes.size1,
    padding: normalizedSizes.size4_5,
    borderRadius: RADIUS,
  },
  question: {
    alignSelf: 'flex-end',
    borderTopRightRadius: SENDER_RADIUS,
    backgroundColor: colorTokens.primary.default,
  },
  typed: { lineHeight: fonts.callout.fontSize * 1.4 },
  answer: {
    borderTopLeftRadius: SENDER_RADIUS,
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
  avatar: {
    width: normalizedSizes.size7_5,
    height: normalizedSizes.size7_5,
    marginTop: normalizedSizes.size1,
  },
});
