import {
  colorTokens,
  fonts,
  fontWeights,
  normalizedSizes,
  type TextVariant,
  type TextWeight,
} from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { Text } from './text';

const variants = Object.keys(fonts) as TextVariant[];
const weights = Object.keys(fontWeights) as TextWeight[];

const gallery: Gallery = {
  title: 'Text',
  states: {
    variants: () => (
      <View space={normalizedSizes.size2}>
        {variants.map((variant) => (
          <View key={variant} row style={{ alignItems: 'baseline' }}>
            <Text
              variant="caption2"
              color={colorTokens.foreground.solidPrimary}
              style={{ width: normalizedSizes.size28 }}
            >
              {variant} {fonts[variant].fontSize}
            </Text>
            <Text variant={variant}>Verdlet</Text>
          </View>
        ))}
      </View>
    ),
    weights: () => (
      <View space={normalizedSizes.size1}>
        {weights.map((weight) => (
          <Text key={weight} weight={weight}>
            {weight},{' '}
            <Text weight={weight} isItalic>
              in italics
            </Text>
          </Text>
        ))}
      </View>
    ),
  },
};

export default gallery;
