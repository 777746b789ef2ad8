/*
 * Arranges a result card from four slots: the picture beside the names, the traits wrapping below
 * them, and a foot strip at the bottom. The real card and its skeleton both fill these slots and
 * share the sizes exported here, so a change to either applies to both.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '@/components';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/**
 * These sizes are already scaled, so they must not go through normalize again.
 */
export const PICTURE_SIZE = normalize(86);
export const ADD_WIDTH = normalize(100);
export const ADD_HEIGHT = normalize(33);

/**
 * A falsy traits or foot leaves out its whole wrapper, padding included. An empty array is truthy
 * and would still draw an empty row.
 */
type ResultCardLayoutProps = { picture: ReactNode; names: ReactNode; traits?: ReactNode; foot?: ReactNode };

/** A matching plant, there or still to come. */
export const ResultCardLayout = ({ picture, names, traits, foot }: ResultCardLayoutProps) => (
  <View style={styles.card}>
    <View p={normalizedSizes.size3} space={normalizedSizes.size3}>
      <View row centerX space={normalizedSizes.size4}>
        {picture}
        <View flex={1} space={normalizedSizes.size1}>
          {names}
        </View>
      </View>
      {traits && (
        <View row style={styles.traits}>
          {traits}
        </View>
      )}
    </View>
    {foot && <View style={styles.foot}>{foot}</View>}
  </View>
);

/**
 * The hidden overflow clips the coloured foot to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size4,
    overflow: 'hidden',
  },
  traits: { flexWrap: 'wrap', rowGap: normalizedSizes.size2, columnGap: normalizedSizes.size4 },
  foot: {
    alignItems: 'flex-end',
    paddingVertical: normalizedSizes.size2,
    paddingHorizontal: normalizedSizes.size3,
    backgroundColor: colorTokens.surface.primary,
  },
});
