import { StyleSheet } from 'react-native';
import { colorTokens, fontFace, fontSizePrimitives, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

export const KNOB_SIZE = normalize(28, 'height');
export const SLIDER_WIDTH = normalize(240);
export const SLIDER_HEIGHT = normalize(8, 'height');

export const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: normalizedSizes.size6,
    paddingHorizontal: normalizedSizes.size3_5,
    borderRadius: normalizedSizes.size3_5,
    backgroundColor: colorTokens.surface.backgroundSecondary,
  },
  track: {
    width: SLIDER_WIDTH,
    height: SLIDER_HEIGHT,
    justifyContent: 'center',
    borderRadius: SLIDER_HEIGHT,
    backgroundColor: colorTokens.foreground.solidSecondary,
  },
  fill: {
    position: 'absolute',
    left: 0,
    height: SLIDER_HEIGHT,
    maxWidth: SLIDER_WIDTH,
    borderRadius: KNOB_SIZE / 2,
    backgroundColor: colorTokens.primary.default,
  },
  knob: {
    width: KNOB_SIZE,
    height: KNOB_SIZE,
    borderRadius: KNOB_SIZE / 2,
    backgroundColor: colorTokens.base.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.24)',
  },
  value: {
    flex: 1,
    textAlign: 'center',
    ...fontFace('bold'),
    fontSize: normalize(fontSizePrimitives.regular),
    color: colorTokens.foreground.mediumEmphasis,
  },
});
