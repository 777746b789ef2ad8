import { Pressable } from 'react-native';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { Text } from '../text/text';
import { View } from '../view/view';
import { formRow, RowLabel } from './form-row';

const { foreground } = colorTokens;

type FormSelectorProps = {
  label: string;
  text?: string | null;
  placeholder?: string;
  onPress: () => void;
};

/** A row whose value is chosen elsewhere. */
export function FormSelector({ label, text, placeholder, onPress }: FormSelectorProps) {
  const press = async () => {
    await playHaptic('success');
    onPress();
  };
  return (
    <Pressable role="button" style={[formRow.frame, formRow.padded]} onPress={press}>
      <RowLabel>{label}</RowLabel>
      <View flex={1}>
        <Text variant="body3" color={text == null ? foreground.lowEmphasis : foreground.mediumEmphasis}>
          {text ?? placeholder}
        </Text>
      </View>
      <ChevronRight color={foreground.lowEmphasis} />
    </Pressable>
  );
}
