/*
 * Stacks the account routes beside it, with backGesture set to false.
 */
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return <GroupStack backGesture={false} screens={['delete-account', 'main-auth', 'reset-password']} />;
}
