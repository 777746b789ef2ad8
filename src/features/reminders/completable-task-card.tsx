import { type ComponentProps, useState } from 'react';
import { TaskCard } from '@/components';

type CompletableTaskCardProps = Omit<ComponentProps<typeof TaskCard>, 'type' | 'onCheckPress'> & {
  /** Answers whether the task is done. */
  complete: () => Promise<boolean>;
};

/** A task that can be ticked off. The tick shows at once, and is taken back when the completion fails. */
export function CompletableTaskCard({ complete, ...card }: CompletableTaskCardProps) {
  const [failures, setFailures] = useState(0);
  const check = async () => {
    if (!(await complete())) setFailures((count) => count + 1);
  };
  return <TaskCard key={failures} type="selectable" {...card} onCheckPress={() => void check()} />;
}
