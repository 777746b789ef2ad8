import { registerToast, type ToastOptions } from '@/core/toast';

/** Stands in for the toast of the screen: one at a time, and one that is replaced has been hidden. */
export function showOneToast() {
  const shown: { toast: ToastOptions | null } = { toast: null };
  registerToast({
    show(next) {
      const last = shown.toast;
      shown.toast = next;
      last?.onHide?.();
    },
    hide() {},
  });
  return shown;
}
