/*
 * Asks in a sheet of its own why the candidates displeased. The outer component passes the ref on
 * to the sheet, so the parent shows and hides it directly, and the inner one collects the ticks.
 * Submitting hands over the ids and does nothing else; logging and closing are the parent's part.
 */
import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, CheckboxTitle, Sheet, type SheetHandle, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { feedbackReasonContent } from '../config';

type ResultFeedbackModalProps = {
  ref?: Ref<SheetHandle>;
  /** Receives the ids of the ticked reasons in the order of their ticks. */
  onSubmit: (ids: string[]) => void;
};

export function ResultFeedbackModal({ ref, onSubmit }: ResultFeedbackModalProps) {
  // Pushed on the stack, the sheet lies over the candidates and leaves them open beneath.
  return (
    <Sheet ref={ref} isModal showClose={false} stackBehavior="push" style={styles.sheet}>
      <ReasonList onSubmit={onSubmit} />
    </Sheet>
  );
}

/** Lives as long as the sheet is open, and so do its ticks. */
function ReasonList({ onSubmit }: Pick<ResultFeedbackModalProps, 'onSubmit'>) {
  // Ids in the order of their ticks. The checkboxes are not told their state, they keep their own
  // mark; the two agree because both start empty when the list mounts.
  const [selection, setSelection] = useState<string[]>([]);
  // Pressing 4, 1, 3 and 1 gives [4], [4, 1], [4, 1, 3] and then [4, 3]. A reason ticked again
  // later goes to the end.
  const toggle = (id: string) =>
    setSelection((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  // Submit stays disabled while nothing is ticked, so onSubmit does not receive an empty list from
  // here.
  return (
    <>
      <View centerX space={normalizedSizes.size1} style={styles.header}>
        <Text role="heading" variant="headline3" weight="bold" center>
          {t('potentialResults:questionnaire.title')}
        </Text>
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
          {t('potentialResults:questionnaire.subtitle')}
        </Text>
      </View>
      {feedbackReasonContent.map(({ id, i18nKey }) => (
        <CheckboxTitle key={id} label={t(i18nKey)} onChange={() => toggle(id)} />
      ))}
      <View px={normalizedSizes.size5} pt={normalizedSizes.size5}>
        <Button
          title={t('common:submit')}
          disabled={selection.length === 0}
          onPress={() => onSubmit(selection)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0 },
  header: {
    paddingHorizontal: normalizedSizes.size5,
    paddingVertical: normalizedSizes.size4,
    borderBottomWidth: 1,
    borderColor: colorTokens.componentColors.borders.primaryBorder.border,
  },
});
