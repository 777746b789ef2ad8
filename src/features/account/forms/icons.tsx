/*
 * Supplies the marks for the sign-in buttons and the eyes of the password field. Five are made
 * from Phosphor's SVG files by `createIcon` with a size and a colour; the Google mark is drawn by
 * hand, since it needs several colours at once.
 */
import AppleLogo from '@phosphor-icons/core/fill/apple-logo-fill.svg';
import Envelope from '@phosphor-icons/core/fill/envelope-simple-fill.svg';
import Eye from '@phosphor-icons/core/fill/eye-fill.svg';
import EyeSlash from '@phosphor-icons/core/fill/eye-slash-fill.svg';
import FacebookLogo from '@phosphor-icons/core/fill/facebook-logo-fill.svg';
import { Path } from 'react-native-svg';
import { createIcon, type IconProps } from '@/design-system/icons/create-icon';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

const { highEmphasis, solidPrimary } = colorTokens.foreground;

export const AppleIcon = createIcon(AppleLogo, { width: 24, height: 25, color: highEmphasis });
/**
 * A literal colour here and in `MailIcon`: a change of the colour tokens doesn't reach these two.
 */
export const FacebookIcon = createIcon(FacebookLogo, { width: 24, height: 24, color: '#488CF4' });
export const MailIcon = createIcon(Envelope, { width: 25, height: 25, color: 'rgba(0, 0, 0, 0.92)' });
export const ClosedEyeIcon = createIcon(EyeSlash, { width: 24, height: 25, color: solidPrimary });
export const OpenEyeIcon = createIcon(Eye, { width: 24, height: 25, color: solidPrimary });

/** The letter in the colours by which people know it; `color` changes none of them. */
export function GoogleIcon({ color: _, ...props }: IconProps) {
  // Four arcs of radius 8 around (12, 12.5) make the ring, for instance from (20, 12.5), where the
  // second path ends its arc before `H12` draws the bar to the centre. `props` comes last, so a
  // caller's size replaces the defaults and the `viewBox` scales the drawing.
  return (
    <Svg width={24} height={25} viewBox="0 0 24 25" fill="none" strokeWidth={4} {...props}>
      <Path d="M4.87 16.13A8 8 0 0 1 4.87 8.87" stroke="#FBBB00" />
      <Path d="M17.14 18.63A8 8 0 0 0 20 12.5H12" stroke="#518EF8" />
      <Path d="M4.87 16.13A8 8 0 0 0 17.14 18.63" stroke="#28B446" />
      <Path d="M4.87 8.87A8 8 0 0 1 17.66 6.84" stroke="#F14336" />
    </Svg>
  );
}
