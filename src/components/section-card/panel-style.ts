import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/** The white panel that long screens are a column of; the screen's ground shows between two of them. */
export const { panel } = StyleSheet.create({
  panel: {
    marginVertical: normalize(5, 'height'),
    paddingVertical: normalizedSizes.size4,
    paddingHorizontal: normalizedSizesWidth.size5,
    backgroundColor: colorTokens.surface.backgroundPrimary,
    shadowColor: colorTokens.base.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 1,
    elevation: 2,
  },
});
