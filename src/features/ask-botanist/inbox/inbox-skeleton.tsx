/*
 * Draws two grey rows in the place of chats that are still being read. Their paddings and picture
 * size repeat those of the real row, so little moves when the chats arrive.
 */
import { Skeleton, View } from '@/components';
import { normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const Bar = ({ width }: { width: number | '100%' }) => (
  <Skeleton width={width} height={normalizedSizes.size3} radius={normalizedSizes.size3} />
);

/**
 * A radius of 21 on a side of 42 gives the round shape of the avatar.
 */
const Row = () => (
  <View row px={normalizedSizesWidth.size5} py={normalizedSizes.size3} space={normalizedSizesWidth.size3}>
    <Skeleton width={normalize(42)} height={normalize(42)} radius={normalize(21)} />
    <View flex={1} space={normalize(7, 'height')}>
      <View row style={{ justifyContent: 'space-between' }}>
        <Bar width={normalize(66)} />
        <Bar width={normalize(60)} />
      </View>
      <Bar width={normalize(173)} />
      <Bar width="100%" />
    </View>
  </View>
);

export const InboxSkeleton = () => (
  <View>
    <Row />
    <Row />
  </View>
);
