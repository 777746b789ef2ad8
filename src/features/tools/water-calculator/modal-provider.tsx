import { createContext, lazy, type PropsWithChildren, Suspense, use, useRef, useState } from 'react';
import type { WaterCalculatorHandle } from './water-calculator';

const WaterCalculator = lazy(async () => ({ default: (await import('./water-calculator')).WaterCalculator }));

const WaterCalculatorContext = createContext<{ openWaterCalculator: () => void } | null>(null);

/** Holds the one water calculator, which any screen can open. */
export function WaterCalculatorModalProvider({ children }: PropsWithChildren) {
  const [isWanted, setIsWanted] = useState(false);
  const calculator = useRef<WaterCalculatorHandle>(null);

  const openWaterCalculator = () => {
    // The first time there is none yet; it opens by itself when it comes.
    setIsWanted(true);
    calculator.current?.open();
  };

  return (
    <WaterCalculatorContext value={{ openWaterCalculator }}>
      {children}
      {isWanted && (
        <Suspense>
          <WaterCalculator ref={calculator} />
        </Suspense>
      )}
    </WaterCalculatorContext>
  );
}

export function useWaterCalculatorModal() {
  const modal = use(WaterCalculatorContext);
  if (!modal) throw new Error('useModal must be used within a ModalProvider');
  return modal;
}
