import { type ReactNode, Suspense, useEffect, useEffectEvent, useRef, useState } from 'react';
import { registerImagePicker } from '@/components/form-rows/image-picker-registry';
import { normalizedSizes } from '@/design-system/tokens';
import type { PickedImage } from '@/platform/photo-library';
import { lateComponent } from '../late-features';

// The chooser brings the camera and the image library along, which start-up does not need.
const AttachmentPicker = lateComponent('photos', 'AttachmentPicker');

/** Hosts the application's one photo chooser and answers `pickImage` with it. */
export function ImagePickerProvider({ children }: { children: ReactNode }) {
  const { isVisible, close, select } = useImagePicker();
  return (
    <>
      {children}
      {isVisible !== undefined && (
        <Suspense>
          <AttachmentPicker
            isVisible={isVisible}
            closeButtonTopPadding={normalizedSizes.size3}
            onClose={close}
            onImageSelect={select}
          />
        </Suspense>
      )}
    </>
  );
}

function useImagePicker() {
  /** Undefined until somebody first asks for a photo. */
  const [isVisible, setIsVisible] = useState<boolean>();
  const request = useRef<(image: PickedImage | null) => void>(undefined);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  const answer = (image: PickedImage | null) => {
    clearTimeout(closing.current);
    request.current?.(image);
    request.current = undefined;
  };

  const letGo = useEffectEvent(() => answer(null));
  useEffect(() => {
    const pick = () =>
      new Promise<PickedImage | null>((resolve) => {
        // Whoever asked before must not wait for ever.
        letGo();
        request.current = resolve;
        setIsVisible(true);
      });
    registerImagePicker({ pick });
    return () => {
      registerImagePicker(null);
      letGo();
    };
  }, []);

  const close = () => {
    setIsVisible(false);
    // A choice is reported right after the close, and wins.
    clearTimeout(closing.current);
    closing.current = setTimeout(() => answer(null), 0);
  };
  const select = (image: PickedImage) => {
    setIsVisible(false);
    answer(image);
  };

  return { isVisible, close, select };
}
