import { useEffect, useRef } from 'react';
import type { ToastOptions } from '@/core/toast';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { View } from '../view/view';
import { ToastCard, type ToastCardHandle } from './toast-card';

function Toast(options: Omit<ToastOptions, 'timeout'>) {
  const card = useRef<ToastCardHandle>(null);
  useEffect(
    () => card.current?.showToast({ padding: normalizedSizes.size2, ...options, timeout: 0 }),
    [options],
  );
  return (
    <View height={normalizedSizes.size28} color={colorTokens.surface.tertiary} style={{ overflow: 'hidden' }}>
      <ToastCard ref={card} />
    </View>
  );
}

const gallery: Gallery = {
  title: 'ToastCard',
  states: {
    info: () => <Toast message="Reminder saved" />,
    'with a check mark': () => <Toast message="Monstera was added to your garden" showCheckIcon />,
    'with something to undo': () => (
      <Toast message="Monstera was removed from the group Living room" submitText="Undo" />
    ),
    error: () => <Toast variant="error" message="No connection. Your photo is kept, try again later." />,
  },
};

export default gallery;
