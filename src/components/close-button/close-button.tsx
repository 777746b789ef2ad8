/*
 * Places the shared Close button in an absolutely positioned corner and passes each press to a
 * callback, which is leaving the page by default. The safe-area inset moves it down.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leavePage } from '@/core/leave-page';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Close } from '../close/close';
import { View } from '../view/view';

type CloseButtonProps = {
  /** Takes the place of leaving the page. */
  onPress?: () => void;
  /**
   * Set this to false where the parent already keeps clear of the status bar, or the inset would
   * count twice.
   */
  enableTopInsets?: boolean;
  tintColor?: string;
  circleColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Floats over the top right corner of a full-screen page and leaves it. */
export function CloseButton({
  onPress = leavePage,
  enableTopInsets = true,
  tintColor = colorTokens.base.white,
  circleColor = colorTokens.surface.overlay,
  style,
}: CloseButtonProps) {
  // With an inset of 47 the offset is size5 plus 47, or size5 alone when insets are off. The
  // caller's style comes last and can override it. The arrow around onPress drops the press event,
  // so the callback gets no arguments.
  const { top } = useSafeAreaInsets();
  return (
    <View
      zIndex={1}
      style={[styles.corner, { top: normalizedSizes.size5 + (enableTopInsets ? top : 0) }, style]}
    >
      <Close color={tintColor} style={{ backgroundColor: circleColor }} onPress={() => onPress()} />
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', right: 0 } });
