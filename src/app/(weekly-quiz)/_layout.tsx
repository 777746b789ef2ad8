import { GroupStack } from '@/shell/group-stack';

export default function Layout() {
  return (
    <GroupStack
      backGesture={false}
      screens={['weekly-quiz-intro', 'weekly-quiz-question', 'weekly-quiz-result', 'weekly-quiz-unavailable']}
    />
  );
}
