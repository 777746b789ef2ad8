/*
 * Provides the three pale icons that AuthInput puts at the end of a field, two drawn here as
 * strokes and one made from a Phosphor drawing.
 */
import EyeSlash from '@phosphor-icons/core/bold/eye-slash-bold.svg';
import { Circle, Path } from 'react-native-svg';
import { createIcon, type IconProps } from '@/design-system/icons/create-icon';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

/**
 * Size and paleness shared by all three. The drawn icons spread it before their props, so a caller
 * can still set another width or opacity.
 */
const faint = { width: 24, height: 24, opacity: 0.2 };
const { solidPrimary } = colorTokens.foreground;

export const CloseIconV2 = ({ color = solidPrimary, ...props }: IconProps) => (
  <Svg viewBox="0 0 24 24" stroke={color} strokeWidth={2} strokeLinecap="round" {...faint} {...props}>
    <Path d="M7 7L17 17M17 7L7 17" />
  </Svg>
);

export const OpenEyeIconV2 = ({ color = solidPrimary, ...props }: IconProps) => (
  <Svg
    viewBox="0 0 24 24"
    fill="none"
    stroke={color}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...faint}
    {...props}
  >
    <Path d="M1.5 12C4 7.5 7.7 5 12 5S20 7.5 22.5 12C20 16.5 16.3 19 12 19S4 16.5 1.5 12Z" />
    <Circle cx={12} cy={12} r={3} />
  </Svg>
);

/**
 * The imported drawing has its own shape, so createIcon gets a colour here and no stroke settings.
 */
export const CloseEyeIconV2 = createIcon(EyeSlash, { ...faint, color: solidPrimary });
