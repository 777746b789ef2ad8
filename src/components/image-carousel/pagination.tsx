import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { View } from '../view/view';

export type PaginationHandle = { setActiveDotIndex: (index: number) => void };

type PaginationProps = {
  ref?: Ref<PaginationHandle>;
  totalDotCount: number;
  activeDotColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** How many dots there are at most on each side of the active one; more would run off a small screen. */
const NEIGHBOURS = 8;

/** A row of dots, one for each page or those around it. What turns the pages tells it which one is shown. */
export function Pagination({
  ref,
  totalDotCount,
  activeDotColor = colorTokens.base.white,
  style,
}: PaginationProps) {
  const [activeIndex, setActiveIndex] = useState(0);
  useImperativeHandle(ref, () => ({
    setActiveDotIndex: (index) => {
      if (index >= 0 && index < totalDotCount) setActiveIndex(index);
    },
  }));
  const dotCount = Math.min(totalDotCount, 2 * NEIGHBOURS + 1);
  const firstIndex = Math.max(0, Math.min(activeIndex - NEIGHBOURS, totalDotCount - dotCount));
  return (
    <View row style={style}>
      {Array.from({ length: dotCount }, (_, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
          key={place}
          mx={normalizedSizes.size1}
          width={normalizedSizes.size2}
          height={normalizedSizes.size2}
          radius={normalizedSizes.size2}
          color={firstIndex + place === activeIndex ? activeDotColor : colorTokens.foreground.ghostEmphasis}
        />
      ))}
    </View>
  );
}
