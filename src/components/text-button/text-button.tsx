import { TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { Text, type TextProps } from '../text/text';
import { View, type ViewProps } from '../view/view';

type TextButtonProps = {
  text: string;
  onPress: () => void;
  color?: string;
  disabled?: boolean;
  viewProps?: ViewProps;
  textProps?: TextProps;
};

/** A button that is only its label, for headers and rows. */
export function TextButton({
  text,
  onPress,
  color = colorTokens.primary.default,
  disabled = false,
  viewProps,
  textProps,
}: TextButtonProps) {
  const press = () => {
    void playHaptic('medium');
    onPress();
  };
  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled} onPress={press}>
      <View px={normalizedSizes.size2} {...viewProps}>
        <Text variant="body3" color={disabled ? colorTokens.foreground.ghostEmphasis : color} {...textProps}>
          {text}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
