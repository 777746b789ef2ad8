/*
 * Stacks the detail routes.
 */
import { useReviewAfterIdentification } from '@/features/catalogue/use-review-after-identification';
import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  // Called in the layout rather than in a screen, so one call serves the whole group.
  useReviewAfterIdentification();
  return (
    <GroupStack
      backGesture={false}
      screens={[
        'disease-detail',
        'plant-detail',
        'plant-settings',
        'mushroom-detail',
        'toxicity-detail',
        'harvest-detail',
      ]}
    />
  );
}
