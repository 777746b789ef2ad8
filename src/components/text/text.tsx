import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { colorTokens, fontFace, fonts, type TextVariant, type TextWeight } from '@/design-system/tokens';
import { isAndroid } from '@/platform/os';

type Typography = {
  ref?: React.Ref<NativeText>;
  variant?: TextVariant;
  weight?: TextWeight;
  isItalic?: boolean;
  color?: string;
  center?: boolean;
};

export type TextProps = Typography &
  ((NativeTextProps & { animated?: false }) | (AnimatedProps<NativeTextProps> & { animated: boolean }));

// Lines of like length: no last word stands alone. Android has a property for it.
const centered = { textAlign: 'center', textWrapStyle: 'balance' } as const;

/** The only way the application draws text: a `variant` for the size, a `weight` for the face. */
export function Text({
  variant = 'body2',
  weight = 'regular',
  isItalic,
  color = colorTokens.foreground.highEmphasis,
  center,
  animated,
  style,
  ...rest
}: TextProps) {
  const { fontSize, lineHeight } = fonts[variant];
  const Component = (animated ? Animated.Text : NativeText) as React.ComponentType<
    AnimatedProps<NativeTextProps>
  >;
  return (
    <Component
      allowFontScaling={false}
      textBreakStrategy={center ? 'balanced' : undefined}
      {...rest}
      style={[
        {
          ...fontFace(weight, isItalic),
          fontSize,
          color,
          // Android's own line boxes are taller than the tokens, which were drawn for iOS.
          lineHeight: isAndroid ? fontSize * 1.25 : lineHeight,
        },
        center && centered,
        style,
      ]}
    />
  );
}
