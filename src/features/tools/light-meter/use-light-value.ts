import { useEffect, useState } from 'react';
import { readLuminosity } from '@/platform/luminosity';
import { calculateLightValue, DARK } from './light-value';

/** Follows the camera, frame by frame, once a second. What can't be read changes nothing. */
export function useLightValue(): number {
  const [lightValue, setLightValue] = useState(DARK);
  useEffect(() => {
    const timer = setInterval(() => {
      const luminosity = readLuminosity();
      const next = luminosity === null ? undefined : calculateLightValue(luminosity);
      if (next !== undefined) setLightValue(next);
    }, 1000);
    return () => clearInterval(timer);
  }, []);
  return lightValue;
}
