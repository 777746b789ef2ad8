import type { PropsWithChildren } from 'react';

/** Will hold the one water-calculator sheet that any screen can open. */
export function WaterCalculatorModalProvider({ children }: PropsWithChildren) {
  return children;
}

export const useWaterCalculatorModal = () => ({ openWaterCalculator() {} });
