/*
 * Mounts one toast card after the children and, through registerToast, connects it to the toast
 * module for as long as the provider is mounted. Calls reach the card by its ref.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ToastCard, type ToastCardHandle } from '@/components';
import { hideToast, registerToast, showToast } from '@/core/toast';
import { ToastMessageContext } from '@/core/use-toast-message';

/**
 * Made outside the component, so that its identity stays and a new render of the provider doesn't
 * make the context's readers render again.
 */
const message = { showToast, hideToast };

/** Holds the one toast card, above everything it is put around. */
export function ToastMessageProvider({ children }: { children: ReactNode }) {
  const card = useRef<ToastCardHandle>(null);

  useEffect(() => {
    registerToast({
      show: (options) => card.current?.showToast(options),
      hide: () => card.current?.hideToast(),
    });
    return () => registerToast(null);
  }, []);

  return (
    <ToastMessageContext value={message}>
      {children}
      <ToastCard ref={card} />
    </ToastMessageContext>
  );
}
