import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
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
