/*
 * Draws three grey cards while a search runs. They fill the same ResultCardLayout as the real
 * cards and use its picture and button sizes, so these parts keep their place when the plants
 * arrive.
 */
import { Skeleton, View } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { ADD_HEIGHT, ADD_WIDTH, PICTURE_SIZE, ResultCardLayout } from './result-card-layout';

const { size3, size4 } = normalizedSizes;

/**
 * The width is scaled here but the height is not, so pass a raw width and a height that is already
 * scaled.
 */
const Bar = ({ width, height = size3 }: { width: number; height?: number }) => (
  <Skeleton width={normalize(width)} height={height} radius={height / 2} />
);

/** Matching plants to come. */
export function PlantFinderResultSkeleton() {
  // The trait widths also serve as React keys, so they must differ from one another.
  return (
    <View px={normalizedSizesWidth.size5} pt={size3} space={size3}>
      {[1, 2, 3].map((card) => (
        <ResultCardLayout
          key={card}
          picture={<Skeleton width={PICTURE_SIZE} height={PICTURE_SIZE} radius={size3} />}
          names={
            <>
              <Bar width={150} height={size4} />
              <Bar width={120} />
            </>
          }
          traits={[100, 120, 90, 110].map((width) => (
            <View key={width} row centerX space={normalizedSizes.size1_5}>
              <Skeleton width={size4} height={size4} radius={size4} />
              <Bar width={width} />
            </View>
          ))}
          foot={<Skeleton width={ADD_WIDTH} height={ADD_HEIGHT} radius={ADD_HEIGHT} />}
        />
      ))}
    </View>
  );
}
