import { useSettled } from '@/core/use-settled';
import { View, type ViewProps } from '../view/view';

type SteadyViewProps = ViewProps & {
  /** What stands in it, or where: whatever tells that a finger on its way would meet something else. */
  shown: string | number;
};

/** Takes no press for a moment after what it shows has changed: one that is lost can be repeated, a wrong one not. */
export function SteadyView({ shown, ...props }: SteadyViewProps) {
  const isSettled = useSettled(shown) === shown;
  // Android would take out a collapsable view's children and put them in again, and its screen reader lose its place.
  return <View collapsable={false} pointerEvents={isSettled ? 'auto' : 'none'} {...props} />;
}
