import { normalizedSizes } from '@/design-system/tokens';
import { Skeleton } from '../skeleton/skeleton';
import { View } from '../view/view';

const { size2_5, size3, size3_5, size4, size4_5, size5, size12_5, size17, size44 } = normalizedSizes;

/** Rows of plants to come. */
export function PlantListSkeleton() {
  return (
    <View>
      {[1, 2, 3, 4, 5].map((row) => (
        <View key={row} row centerX px={size5} py={size4} space={size4_5}>
          <Skeleton width={size17} height={size17} radius={size3_5} />
          <View space={size2_5}>
            <Skeleton width={size44} height={size3} radius={size12_5} />
            <Skeleton width={size17} height={size3} radius={size12_5} />
          </View>
        </View>
      ))}
    </View>
  );
}
