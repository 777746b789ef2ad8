import { groupStack } from '@/shell/group-stack';

export default groupStack(
  [
    'identification-camera',
    'identification-tips',
    'identification-process',
    'disease-search',
    'no-identification-result',
  ],
  { backGesture: false },
);
