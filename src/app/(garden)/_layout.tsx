/*
 * Stacks the two garden routes beside it, with backGesture set to false.
 */
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return <GroupStack backGesture={false} screens={['garden-group-detail', 'create-task-plant-select']} />;
}
