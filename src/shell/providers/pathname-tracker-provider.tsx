import { usePathname } from 'expo-router';
import { type PropsWithChildren, useEffect } from 'react';
import { setCurrentPathname } from '@/analytics/slice';
import { useAppDispatch } from '@/core/hooks';

/** Lets code outside the screens know which one is open. */
export function PathnameTrackerProvider({ children }: PropsWithChildren) {
  const pathname = usePathname();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (pathname) dispatch(setCurrentPathname(pathname));
  }, [pathname, dispatch]);

  return children;
}
