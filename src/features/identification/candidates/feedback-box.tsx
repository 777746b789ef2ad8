/*
 * Puts a card with two thumbs among the candidates and reports the answer to analytics. A thumb up
 * ends the question at once; a thumb down opens the sheet of reasons, and the question ends when
 * that sheet is submitted. Both ways meet in isVisible: once it is false the card is gone and a
 * further submit does nothing. The flag belongs to this component, so a new mount asks again.
 */
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { type SheetHandle, Text, View } from '@/components';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ThumbsDownIcon, ThumbsUpIcon } from './icons';
import { ResultFeedbackModal } from './result-feedback-modal';

/** Asks once whether the candidates were any good, and what displeased if not. */
export function FeedbackBox() {
  const [isVisible, setIsVisible] = useState(true);
  // Handle of the reasons sheet, which dislike shows and submit hides.
  const reasons = useRef<SheetHandle>(null);

  const like = () => {
    logEvent('btn_best_match_like');
    setIsVisible(false);
    // Above the button at the foot of the sheet.
    showToast({ message: t('potentialResults:feedbackSubtitle'), padding: normalizedSizes.size32 });
  };
  const dislike = () => {
    logEvent('btn_best_match_dislike');
    // The card stays, so whoever closes the reasons without submitting can still answer.
    reasons.current?.show();
  };
  const submit = (ids: string[]) => {
    // The sheet can still be pressed while it slides away.
    if (!isVisible) return;
    // Sent as one JSON text that keeps the order of the ticks: the reasons 2 and 0 become
    // ["2","0"].
    logEvent('btn_potential_feedback_submit', { ids: JSON.stringify(ids) });
    reasons.current?.hide();
    // The next render makes a submit that sees false, which is how a second press is turned away
    // before it logs again.
    setIsVisible(false);
    showToast({ message: t('potentialResults:feedbackSubtitle') });
  };

  // The reasons sheet stands outside the condition. Inside it, hiding the card would unmount the
  // sheet in the middle of its slide.
  return (
    <>
      {isVisible && (
        <View row centerX space={normalizedSizes.size2} style={styles.card}>
          <View flex={1}>
            <Text variant="footnote" weight="bold">
              {t('potentialResults:feedbackQuestion')}
            </Text>
            <Text variant="footnote2" numberOfLines={2} color={colorTokens.foreground.mediumEmphasis}>
              {t('potentialResults:feedbackSubtitle')}
            </Text>
          </View>
          <ThumbButton Icon={ThumbsUpIcon} label={t('potentialResults:like')} onPress={like} />
          <ThumbButton Icon={ThumbsDownIcon} label={t('potentialResults:dislike')} onPress={dislike} />
        </View>
      )}
      <ResultFeedbackModal ref={reasons} onSubmit={submit} />
    </>
  );
}

type ThumbButtonProps = { Icon: ComponentType<IconProps>; label: string; onPress: () => void };

/**
 * The icon carries no text, so the label is what a screen reader speaks and what a test finds the
 * button by.
 */
function ThumbButton({ Icon, label, onPress }: ThumbButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" aria-label={label} style={styles.thumb} onPress={onPress}>
      <Icon width={normalizedSizes.size5} height={normalizedSizes.size5} />
    </TouchableOpacity>
  );
}

/**
 * On Android the card's shadow comes from elevation; the offset, opacity and radius of the shadow
 * serve iOS.
 */
const styles = StyleSheet.create({
  card: {
    padding: normalizedSizes.size4,
    borderRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.surface.backgroundPrimary,
    shadowColor: colorTokens.base.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 2,
  },
  thumb: {
    width: normalizedSizes.size10,
    height: normalizedSizes.size10,
    borderRadius: normalizedSizes.size5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.surface.secondary,
  },
});
