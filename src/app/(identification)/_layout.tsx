/*
 * Stacks the identification routes, from camera to missing result, with backGesture set to false
 * for the group.
 */
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return (
    <GroupStack
      backGesture={false}
      screens={[
        'identification-camera',
        'identification-tips',
        'identification-process',
        'disease-search',
        'no-identification-result',
      ]}
    />
  );
}
