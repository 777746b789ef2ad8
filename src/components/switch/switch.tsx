import { useEffect } from 'react';
import { Pressable } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AnimatedView } from '../view/view';

type SwitchProps = {
  'aria-label'?: string;
  isToggled?: boolean;
  disabled?: boolean;
  onChange?: () => void;
  toggleSize?: number;
  onColor?: string;
  offColor?: string;
};

const PADDING = normalizedSizes.size0_5;
const DURATION = 200;

/** Shows `isToggled` and reports presses; the caller decides whether the value changes. */
export function Switch({
  'aria-label': label,
  isToggled = false,
  disabled,
  onChange,
  toggleSize = normalizedSizes.size4,
  onColor = colorTokens.primary.default,
  offColor = colorTokens.foreground.ghostEmphasis,
}: SwitchProps) {
  const end = isToggled ? toggleSize : 0;
  const offset = useSharedValue(end);
  const trackColor = useSharedValue<string>(colorTokens.base.white);

  useEffect(() => {
    offset.set(withTiming(end, { duration: DURATION, easing: Easing.ease }));
    trackColor.set(withTiming(isToggled ? onColor : offColor, { duration: DURATION }));
  }, [end, isToggled, onColor, offColor, offset, trackColor]);

  const track = useAnimatedStyle(() => ({ backgroundColor: trackColor.get() }));
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const height = toggleSize + 2 * PADDING;

  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={isToggled}
      disabled={disabled}
      onPress={() => onChange?.()}
    >
      <AnimatedView
        centerY
        p={PADDING}
        width={2 * toggleSize + 2 * PADDING}
        height={height}
        radius={height / 2}
        style={track}
      >
        <AnimatedView
          width={toggleSize}
          height={toggleSize}
          radius={toggleSize / 2}
          color={colorTokens.componentColors.buttons.switchButtons.passiveBg}
          style={thumb}
        />
      </AnimatedView>
    </Pressable>
  );
}
