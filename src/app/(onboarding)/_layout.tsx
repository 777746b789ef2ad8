/*
 * Stacks the onboarding routes without listing screens or setting backGesture.
 */
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return <GroupStack screens={[]} />;
}
