import { Skeleton } from '@/components';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

/** Keeps the room of a `SpotlightCard`. */
export const CardToCome = ({ delayMs }: { delayMs?: number }) => (
  <Skeleton
    delayMs={delayMs}
    height={normalize(116) + 2 * normalizedSizes.size4}
    radius={normalizedSizes.size4}
    my={normalizedSizes.size2}
  />
);
