/*
 * Defines the text styles and the names of the font faces. Sizes and line heights are paired and
 * scaled once, as the module loads, while a face is put together on demand from weight and slant.
 * `fontFace` joins the platform's spelling of the name with the platform's fallback.
 */
import type { TextStyle } from 'react-native';
import { isAndroid } from '@/platform/os';
import { withFallback } from './font-fallback';
import { normalize } from './size-rule';

export const fontFamily = 'SF-Pro-Display';

export const fontSizePrimitives = {
  monstrous: 72,
  enormous: 60,
  behemoth: 48,
  mammoth: 36,
  colossal: 34,
  giant: 32,
  massive: 28,
  huge: 24,
  xlarge: 22,
  large: 20,
  standard: 18,
  medium: 17,
  regular: 16,
  small: 15,
  tiny: 14,
  mini: 13,
  micro: 12,
  nano: 11,
};

export const lineHeightPrimitives = {
  lhLargetitle: 86,
  lhLargetitle2: 72,
  lhLargetitle3: 58,
  lhTitle: 44,
  lhTitle2: 40,
  lhTitle3: 38,
  lhHeadline: 34,
  lhHeadline2: 28,
  lhHeadline3: 26,
  lhBody: 30,
  lhBody2: 27,
  lhBody3: 26,
  lhCallout: 24,
  lhFootnote: 22,
  lhFootnote2: 21,
  lhCaption: 20,
  lhCaption2: 18,
  lhCaption3: 16,
};

/**
 * The line height follows the width as the font size does, so their proportion holds but for
 * rounding: in a 360 wide window at density 3, 18 over 27 becomes 16 over 25.
 */
const type = (size: keyof typeof fontSizePrimitives, lineHeight: keyof typeof lineHeightPrimitives) => ({
  fontSize: normalize(fontSizePrimitives[size]),
  lineHeight: normalize(lineHeightPrimitives[lineHeight]),
});

export const fonts = {
  largeTitle: type('monstrous', 'lhLargetitle'),
  largeTitle2: type('enormous', 'lhLargetitle2'),
  largeTitle3: type('behemoth', 'lhLargetitle3'),
  title: type('mammoth', 'lhTitle'),
  title2: type('colossal', 'lhTitle2'),
  title3: type('giant', 'lhTitle3'),
  headline: type('massive', 'lhHeadline'),
  headline2: type('huge', 'lhHeadline2'),
  headline3: type('xlarge', 'lhHeadline3'),
  body: type('large', 'lhBody'),
  body2: type('standard', 'lhBody2'),
  body3: type('medium', 'lhBody3'),
  callout: type('regular', 'lhCallout'),
  footnote: type('small', 'lhFootnote'),
  footnote2: type('tiny', 'lhFootnote2'),
  caption: type('mini', 'lhCaption'),
  caption2: type('micro', 'lhCaption2'),
  caption3: type('nano', 'lhCaption3'),
};

export const fontWeights = {
  ultralight: 'Ultralight',
  light: 'Light',
  regular: 'Regular',
  medium: 'Medium',
  semibold: 'Semibold',
  bold: 'Bold',
  extraBold: 'Heavy',
  black: 'Black',
};

export type TextVariant = keyof typeof fonts;
/**
 * The browser's table of weights must cover this type, so a weight added above needs a number
 * there too.
 */
export type TextWeight = keyof typeof fontWeights;

/** The name under which a font file is registered; iOS and Android spell the same face differently. */
export function faceName(weight: TextWeight, isItalic: boolean): string {
  // Bold italic gives `SF-Pro-Display-BoldItalic` on Android and `SFProDisplay-Bold Italic`
  // elsewhere; a name that differs from the registered one by a single character does not find its
  // face.
  return isAndroid
    ? `${fontFamily}-${fontWeights[weight]}${isItalic ? 'Italic' : ''}`
    : `${fontFamily.replaceAll('-', '')}-${fontWeights[weight]}${isItalic ? ' Italic' : ''}`;
}

/** The part of a style that chooses the face. */
export function fontFace(
  weight: TextWeight = 'regular',
  isItalic = false,
): Pick<TextStyle, 'fontFamily' | 'fontWeight'> {
  return withFallback(faceName(weight, isItalic), weight);
}
