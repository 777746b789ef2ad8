import { Pressable, StyleSheet } from 'react-native';
import { TextInput } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const LONGEST_FEEDBACK = 300;

export function FeedbackInputCard(props: { value: string; onChangeText: (text: string) => void }) {
  return (
    // A browser tells every pressable of presses on a field in it: the sheet's own would put the keyboard away.
    <Pressable accessible={false} tabIndex={-1} style={styles.box}>
      <TextInput
        {...props}
        placeholder={t('review:rateUs:feedbackPlaceholder')}
        maxLength={LONGEST_FEEDBACK}
        multiline
        // The return key closes the keyboard. react-native-web doesn't know `submitBehavior`, the newer name.
        blurOnSubmit
        returnKeyType="done"
        isBottomSheetInput
        style={styles.field}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', width: '100%', height: normalize(120, 'height') },
  field: { paddingVertical: normalizedSizes.size3 },
});
