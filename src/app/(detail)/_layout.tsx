import { groupStack } from '@/shell/group-stack';

export default groupStack(
  [
    'disease-detail',
    'plant-detail',
    'plant-settings',
    'mushroom-detail',
    'toxicity-detail',
    'harvest-detail',
  ],
  { backGesture: false },
);
