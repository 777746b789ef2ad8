import { useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';

/** Closes the keyboard, which would lie over a new sheet or cover. A field in there may then ask for it again. */
export function useKeptFocus(uppermost: string | undefined) {
  useLayoutEffect(() => {
    if (uppermost) Keyboard.dismiss();
  }, [uppermost]);
}
