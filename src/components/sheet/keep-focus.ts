import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/** The keyboard would lie over what comes. It goes before that is drawn, whose own field may ask for it again. */
export function useKeptFocus(uppermost: string | undefined) {
  useLayoutEffect(() => {
    if (uppermost) Keyboard.dismiss();
  }, [uppermost]);
}
