import { useEffect, useRef } from 'react';

/** Look at it after an asynchronous step, before touching state. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
