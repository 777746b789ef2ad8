/*
 * Draws the question, the star bar and whatever the chosen rating calls for: a field with a submit
 * button, or a button to the store. It keeps nothing itself; rating, text and the judgements on
 * them come from the parent, and each change goes back through a callback.
 */
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { FeedbackInputCard } from './feedback-input-card';
import { ReviewButton } from './review-button';
import { StarRatingBar } from './star-rating-bar';

type RatingContentPanelProps = {
  rating: number;
  feedback: string;
  /**
   * Not to be true together with `isHighRating`, or both answers would be drawn. Both are false
   * until a star is chosen.
   */
  isLowRating: boolean;
  isHighRating: boolean;
  /**
   * Governs the submit button alone; the field stays editable.
   */
  isFeedbackValid: boolean;
  onRatingChange: (rating: number) => void;
  onFeedbackChange: (feedback: string) => void;
  onSubmitPress: () => void;
  onHighRatingPress: () => void;
};

/** Asks for stars, then for what is wrong with few of them, or for a review with many. */
export function RatingContentPanel({
  rating,
  feedback,
  isLowRating,
  isHighRating,
  isFeedbackValid,
  onRatingChange,
  onFeedbackChange,
  onSubmitPress,
  onHighRatingPress,
}: RatingContentPanelProps) {
  // `as const` keeps the keys as literal types instead of widening them to string. Title and
  // subtitle are chosen as a pair, so they can't come from different cases.
  const [title, subtitle] = isLowRating
    ? (['review:rateUs:lowRatingTitle', 'review:rateUs:lowRatingSubtitle'] as const)
    : isHighRating
      ? (['review:rateUs:highRatingTitle', 'review:rateUs:highRatingSubtitle'] as const)
      : (['review:rateUs:title', 'review:rateUs:subtitle'] as const);
  // The star bar stays in every case, so the rating can still be changed. Going from 2 to 5
  // removes the field, but its text lives in the parent and is there again on going back to 3.
  return (
    <View width="100%" centerX space={normalizedSizes.size5}>
      <View centerX space={normalizedSizes.size2}>
        <Text role="heading" variant="headline" weight="bold" center>
          {t(title)}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis} style={subtitleWidth}>
          {t(subtitle)}
        </Text>
      </View>
      <StarRatingBar rating={rating} onRatingChange={onRatingChange} />
      {isLowRating && (
        <>
          <FeedbackInputCard value={feedback} onChangeText={onFeedbackChange} />
          <ReviewButton
            title={t('review:rateUs:submitButton')}
            disabled={!isFeedbackValid}
            onPress={onSubmitPress}
          />
        </>
      )}
      {isHighRating && (
        <ReviewButton title={t('review:rateUs:highRatingButton')} onPress={onHighRatingPress} />
      )}
    </View>
  );
}

const subtitleWidth = { width: normalize(274) };
