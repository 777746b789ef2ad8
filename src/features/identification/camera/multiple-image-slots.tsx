import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '@/components';
import { getState } from '@/core/app-store';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { type CapturedImage, removeCapturedImage, selectIdentification } from '../slice';
import { AnimatedImageSlot } from './animated-image-slot';

export type MultipleImageSlotsHandle = {
  /** Lets a photo fly into the first free slot. Its captured image has to be in the store already. */
  setPhoto: (path: string) => void;
};

const SLOTS = [0, 1, 2];
export const MAX_PHOTOS = SLOTS.length;

/** The photos of a set. A slot is free again as soon as its captured image has left the store, whoever took it. */
export function MultipleImageSlots({ ref }: { ref?: Ref<MultipleImageSlotsHandle> }) {
  const dispatch = useAppDispatch();
  const { capturedImages } = useAppSelector(selectIdentification);
  const [slots, setSlots] = useState<string[]>([]);

  useImperativeHandle(ref, () => ({
    setPhoto: (path) =>
      // Several photos may arrive before the strip is drawn again.
      setSlots((current) => fillSlot(current, path, getState().identification.capturedImages)),
  }));

  return (
    <View row centerY space={normalizedSizes.size2_5} pointerEvents="box-none" style={styles.strip}>
      {SLOTS.map((index) => {
        const path = isFilled(slots[index], capturedImages) ? slots[index] : undefined;
        return (
          <AnimatedImageSlot
            key={`${index}${path}`}
            path={path}
            onRemovePress={() => path && dispatch(removeCapturedImage(path))}
          />
        );
      })}
    </View>
  );
}

const isFilled = (path: string | undefined, images: CapturedImage[]) =>
  images.some(({ originalPhotoURL }) => originalPhotoURL === path);

function fillSlot(slots: string[], path: string, images: CapturedImage[]) {
  const free = SLOTS.find((index) => !isFilled(slots[index], images));
  return free === undefined ? slots : Object.assign([...slots], { [free]: path });
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: normalize(330, 'height') },
});
