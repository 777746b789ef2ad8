import { createContext, use } from 'react';
import type { hideToast, showToast } from './toast';

type ToastMessage = { showToast: typeof showToast; hideToast: typeof hideToast };

export const ToastMessageContext = createContext<ToastMessage | null>(null);

export function useToastMessage(): ToastMessage {
  const message = use(ToastMessageContext);
  if (!message) throw new Error('useToastMessage must be used within a ToastMessageProvider');
  return message;
}
