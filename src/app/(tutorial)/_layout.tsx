/*
 * Stacks both tutorial steps, with backGesture set to false.
 */
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return <GroupStack backGesture={false} screens={['tutorial-step-1', 'tutorial-step-2']} />;
}
