/*
 * Shows a question with two buttons and logs the answer as an analytics event. The route's
 * parameters decide whether it is shown and which plant the event names. A press goes through
 * send, which marks a ref to stop repeats and sets a state to redraw the buttons.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Text, View } from '@/components';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { type Feedback, FeedbackButton } from './feedback-button';

const events = { like: 'plant_id_liked', dislike: 'plant_id_disliked' };

/** Asks, once, whether an identification was right. */
export function FeedbackBox() {
  const { id, referrer } = useAppLocalSearchParams();
  // Undefined until there is an answer; either value disables both buttons and marks the one that
  // equals it.
  const [choice, setChoice] = useState<Feedback>();
  // A second press may come before the buttons are drawn disabled.
  const isSent = useRef(false);
  // Only these two arrivals follow an identification. The return stands after the hooks, which
  // React must meet in the same order on each render.
  if (referrer !== 'identification' && referrer !== 'tutorial') return null;

  const send = (feedback: Feedback) => {
    if (isSent.current) return;
    // Takes effect at once, whereas choice stays undefined in this closure until the next render.
    isSent.current = true;
    setChoice(feedback);
    logEvent(events[feedback], { plant_id: id }, 'all');
  };

  return (
    <View row centerX p={normalizedSizes.size4} my={normalizedSizes.size4} style={styles.box}>
      <Text variant="callout" weight="bold" numberOfLines={2} style={styles.question}>
        {t('plantDetail:feedbackQuestion')}
      </Text>
      <View row space={normalizedSizes.size2}>
        {(['like', 'dislike'] as const).map((type) => (
          <FeedbackButton
            key={type}
            type={type}
            selected={choice === type}
            disabled={choice !== undefined}
            onPress={() => send(type)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'space-between',
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
  },
  question: { width: '50%' },
});
