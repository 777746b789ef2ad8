import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

export const SEGMENT_WIDTH = normalize(60);
export const TOTAL_HEIGHT = normalize(30, 'height');
const INSET = normalizedSizes.size1;
const TOTAL_PADDING = 2 * INSET;

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    height: TOTAL_HEIGHT,
    borderRadius: normalize(9),
    backgroundColor: colorTokens.tertiary.light,
  },
  pill: {
    position: 'absolute',
    top: INSET,
    bottom: INSET,
    left: INSET,
    width: SEGMENT_WIDTH - TOTAL_PADDING,
    borderRadius: normalize(7),
    backgroundColor: colorTokens.base.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.16)',
  },
  option: { width: SEGMENT_WIDTH, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 22 },
});
