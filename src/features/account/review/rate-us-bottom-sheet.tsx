/*
 * Asks for a star rating in a sheet and answers according to it. The outer component sets up the
 * sheet, while `RateUs` inside it holds the rating, the text and whether feedback was sent.
 * Changes come up from `RatingContentPanel`, and sending swaps that panel for the thanks.
 */
import { type RefObject, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Sheet, type SheetHandle, Text, useKeyboardHeight } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Unasked } from '../unasked';
import { RatingContentPanel } from './rating-content-panel';
import { ThankYouContentPanel } from './thank-you-content-panel';

/** Shorter feedback helps nobody. */
const SHORTEST_FEEDBACK = 3;

/**
 * The feedback handed over is already trimmed; neither callback closes the sheet from here.
 */
type RateUsProps = {
  onSubmitFeedback: (rating: number, feedback: string) => void;
  onRequestStoreReview: () => void;
};
type RateUsBottomSheetProps = RateUsProps & { sheetRef: RefObject<SheetHandle | null>; onClose: () => void };

/** Asks how the user likes the application: many stars lead to the store, few to a word about what is wrong. */
export function RateUsBottomSheet({ sheetRef, onClose, ...props }: RateUsBottomSheetProps) {
  // The close button only hides the sheet; the parent hears of it through `onDismiss`, the same
  // way as after a pan.
  return (
    <Sheet
      ref={sheetRef}
      isModal
      // The sheet comes by itself, perhaps over one in which a plant's group is being chosen.
      stackBehavior="push"
      showClose={false}
      scrollEnabled
      bottomPadEnabled={false}
      enablePanDownToClose
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      onDismiss={onClose}
    >
      <RateUs {...props} onClosePress={() => sheetRef.current?.hide()} />
    </Sheet>
  );
}

/** Leaves with the sheet, so that the next one starts afresh. */
function RateUs({
  onSubmitFeedback,
  onRequestStoreReview,
  onClosePress,
}: RateUsProps & { onClosePress: () => void }) {
  // 0 means that no star was chosen yet, and counts as neither low nor high.
  const [rating, setRating] = useState(0);
  // Kept as typed, so that spaces don't vanish under the user's fingers.
  const [text, setText] = useState('');
  const [isSubmitted, setIsSubmitted] = useState(false);
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();

  // Three stars are still low and four are high.
  const isHighRating = rating > 3;
  const isLowRating = rating > 0 && !isHighRating;
  // Length is judged without outer spaces: ' no ' counts 2 and is too short, ' too green ' counts
  // 9 and passes.
  const feedback = text.trim();

  // Once this has run, the panel with the submit button is gone, so the same sheet can't send
  // twice.
  const submit = () => {
    Keyboard.dismiss();
    onSubmitFeedback(rating, feedback);
    setIsSubmitted(true);
  };

  // A press beside the field puts the keyboard away. The bottom padding is the keyboard's height,
  // or 16 normalized while that is 0, with the safe area added in both cases: a keyboard of 300
  // over an inset of 34 gives 334.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss}>
      <Unasked
        centerX
        space={normalizedSizes.size2}
        pb={(keyboardHeight || normalize(16, 'height')) + bottom}
      >
        <Text variant="largeTitle" aria-hidden>
          {isSubmitted ? '🌟' : isLowRating ? '😭' : '🥳'}
        </Text>
        {isSubmitted ? (
          <ThankYouContentPanel onClosePress={onClosePress} />
        ) : (
          <RatingContentPanel
            rating={rating}
            feedback={text}
            isLowRating={isLowRating}
            isHighRating={isHighRating}
            isFeedbackValid={feedback.length >= SHORTEST_FEEDBACK}
            onRatingChange={setRating}
            onFeedbackChange={setText}
            onSubmitPress={submit}
            onHighRatingPress={onRequestStoreReview}
          />
        )}
      </Unasked>
    </Pressable>
  );
}
