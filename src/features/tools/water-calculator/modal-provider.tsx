import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  type Ref,
  Suspense,
  use,
  useRef,
  useState,
} from 'react';
import type { WaterCalculatorHandle } from './water-calculator';

const WaterCalculatorContext = createContext<{ openWaterCalculator: () => void } | null>(null);

type WaterCalculatorModalProviderProps = PropsWithChildren<{
  /** May be one that is fetched when it is first drawn. */
  Calculator: ComponentType<{ ref: Ref<WaterCalculatorHandle> }>;
}>;

/** Holds the one water calculator, which any screen can open. */
export function WaterCalculatorModalProvider({ Calculator, children }: WaterCalculatorModalProviderProps) {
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
          <Calculator ref={calculator} />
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
