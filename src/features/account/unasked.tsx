import { useState } from 'react';
import { View, type ViewProps } from '@/components';
import { useSettled } from '@/core/use-settled';

/** What a sheet holds that comes by itself: a finger that was on its way to the page beneath presses nothing here. */
export function Unasked(props: ViewProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  // Twice the usual moment: the sheet spends the first one on its way up.
  const isSettled = useSettled(useSettled(isDrawn)) === isDrawn;
  return (
    <View
      collapsable={false}
      pointerEvents={isSettled ? 'auto' : 'none'}
      onLayout={() => setIsDrawn(true)}
      {...props}
    />
  );
}
