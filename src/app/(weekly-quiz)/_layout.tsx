import { groupStack } from '@/shell/group-stack';

export default groupStack(
  ['weekly-quiz-intro', 'weekly-quiz-question', 'weekly-quiz-result', 'weekly-quiz-unavailable'],
  { backGesture: false },
);
