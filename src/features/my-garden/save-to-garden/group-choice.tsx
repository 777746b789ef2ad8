import { type ReactNode, useState } from 'react';
import { PlantListSkeleton, SteadyView, type ViewProps } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { newestGroupsFirst } from '../garden-lists';
import type { GardenGroup } from '../schemas';
import { selectGardenGroups } from '../slice';

type GroupChoiceProps = Pick<ViewProps, 'space'> & { renderGroup: (group: GardenGroup) => ReactNode };

/**
 * The groups that a sheet offers. They keep the order in which it opened, or a plant would go to the group that has
 * just taken another one's place; what is made meanwhile comes on top.
 */
export function GroupChoice({ renderGroup, space }: GroupChoiceProps) {
  const groups = useAppSelector(selectGardenGroups);
  const [order, setOrder] = useState<GardenGroup['id'][]>([]);
  const added = groups.filter(({ id }) => !order.includes(id));
  if (added.length > 0) setOrder([...newestGroupsFirst(added).map(({ id }) => id), ...order]);

  // Every garden has its default group: without any, they have not been read yet.
  if (groups.length === 0) return <PlantListSkeleton />;
  return (
    <SteadyView shown={groups.length} space={space}>
      {order.flatMap((id) => groups.filter((group) => group.id === id)).map(renderGroup)}
    </SteadyView>
  );
}
