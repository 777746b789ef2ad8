import {
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useSharedValue } from 'react-native-reanimated';

/**
 * A finger moves a sheet only until the sheet closes. `useGestureEventsHandlersDefault` would also stop a closing one,
 * which then stays for good: the library believes it to be on its way out and closes it no second time.
 */
export const useGesturesUntilClosing: GestureEventsHandlersHookType = () => {
  const { animatedAnimationState, animatedIndex } = useBottomSheetInternal();
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = useGestureEventsHandlersDefault();
  const isHeld = useSharedValue(false);

  const isStillHeld = () => {
    'worklet';
    if (animatedAnimationState.get().nextIndex === -1) isHeld.set(false);
    return isHeld.get();
  };
  return {
    handleOnStart: (...gesture) => {
      'worklet';
      isHeld.set(animatedIndex.get() > -1);
      if (isStillHeld()) handleOnStart(...gesture);
    },
    handleOnChange: (...gesture) => {
      'worklet';
      if (isStillHeld()) handleOnChange(...gesture);
    },
    handleOnEnd: (...gesture) => {
      'worklet';
      if (isStillHeld()) handleOnEnd(...gesture);
    },
    handleOnFinalize,
  };
};
