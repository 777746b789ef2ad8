import { TextInput, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const LONGEST_FEEDBACK = 300;

export function FeedbackInputCard(props: { value: string; onChangeText: (text: string) => void }) {
  return (
    <View row width="100%" height={normalize(120, 'height')}>
      <TextInput
        {...props}
        placeholder={t('review:rateUs:feedbackPlaceholder')}
        maxLength={LONGEST_FEEDBACK}
        multiline
        // The return key closes the keyboard. react-native-web doesn't know `submitBehavior`, the newer name.
        blurOnSubmit
        returnKeyType="done"
        isBottomSheetInput
        style={field}
      />
    </View>
  );
}

const field = { paddingVertical: normalizedSizes.size3 };
