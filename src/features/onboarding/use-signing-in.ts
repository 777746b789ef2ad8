import { useEffect } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { setIsSigningIn } from './slice';

/** Holds the flow still while a sign-in lies over it. */
export function useSigningIn(isOpen: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isOpen) return;
    dispatch(setIsSigningIn(true));
    return () => {
      dispatch(setIsSigningIn(false));
    };
  }, [isOpen, dispatch]);
}
