import { useEffect, useState } from 'react';

/** How long it takes from aiming at a thing until the finger lands, in milliseconds. */
const AIMING_MS = 400;

/** What is shown, a moment late. Until both are the same, a press would be meant for what was there before. */
export function useSettled<Shown extends string | number | boolean>(shown: Shown): Shown {
  const [settled, setSettled] = useState(shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), AIMING_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled;
}
