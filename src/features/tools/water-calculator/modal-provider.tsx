import type { PropsWithChildren } from 'react';
import { sayComingLater } from '@/core/say-coming-later';

/** Will hold the one water-calculator sheet that any screen can open. */
export function WaterCalculatorModalProvider({ children }: PropsWithChildren) {
  return children;
}

export const useWaterCalculatorModal = () => ({ openWaterCalculator: sayComingLater });
