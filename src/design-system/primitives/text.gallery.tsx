/*
 * Shows the text variants, the font weights and the colour palette, all listed from the token
 * objects, so a new token appears without an edit here.
 */
import type { Gallery } from '../gallery';
import {
  colorPrimitives,
  fonts,
  fontWeights,
  normalizedSizes,
  type TextVariant,
  type TextWeight,
} from '../tokens';
import { Text } from './text';
import { View } from './view';

/**
 * Object.keys returns plain strings, so the cast restores the names that the variant prop accepts.
 */
const variants = Object.keys(fonts) as TextVariant[];
const weights = Object.keys(fontWeights) as TextWeight[];

const gallery: Gallery = {
  title: 'Text',
  states: {
    variants: () => (
      <View space={normalizedSizes.size1}>
        {variants.map((variant) => (
          <Text key={variant} variant={variant} numberOfLines={1}>
            {variant} {fonts[variant].fontSize}
          </Text>
        ))}
      </View>
    ),
    // The italic part is nested inside its line and given the same weight, to compare both styles
    // side by side.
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
    // A width of 100 / 11, about 9.09%, puts eleven swatches in a row before the rest wrap.
    colours: () => (
      <View row style={{ flexWrap: 'wrap' }}>
        {Object.entries(colorPrimitives).map(([name, color]) => (
          <View
            key={name}
            aria-label={name}
            width={`${100 / 11}%`}
            height={normalizedSizes.size7}
            color={color}
          />
        ))}
      </View>
    ),
  },
};

export default gallery;
