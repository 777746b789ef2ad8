import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { View } from '@/components/view/view';
import { getState } from '@/core/app-store';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { type CapturedImage, removeCapturedImage, selectIdentification } from '../slice';
import { AnimatedImageSlot } from './animated-image-slot';

/** A photo as it is shown, and the stored address of the captured image that it stands for. */
type Slot = { path: string; storedAddress: string };

export type MultipleImageSlotsHandle = {
  /** Lets a photo fly into the first free slot. Its captured image has to be in the store already. */
  setPhoto: (path: string, storedAddress: string) => void;
};

const SLOTS = [0, 1, 2];
export const MAX_PHOTOS = SLOTS.length;

/** The photos of a set. A slot is free again as soon as its captured image has left the store, whoever took it. */
export function MultipleImageSlots({ ref }: { ref?: Ref<MultipleImageSlotsHandle> }) {
  const dispatch = useAppDispatch();
  const { capturedImages } = useAppSelector(selectIdentification);
  const [slots, setSlots] = useState<Slot[]>([]);

  useImperativeHandle(ref, () => ({
    setPhoto: (path, storedAddress) =>
      // Several photos may arrive before the strip is drawn again.
      setSlots((current) =>
        fillSlot(current, { path, storedAddress }, getState().identification.capturedImages),
      ),
  }));

  return (
    <View row centerY space={normalizedSizes.size2_5} pointerEvents="box-none" style={styles.strip}>
      {SLOTS.map((index) => {
        const slot = slots[index];
        const path = isFilled(slot, capturedImages) ? slot.path : undefined;
        return (
          <AnimatedImageSlot
            key={`${index}${path}`}
            path={path}
            onRemovePress={() => slot && dispatch(removeCapturedImage(slot.storedAddress))}
          />
        );
      })}
    </View>
  );
}

const isFilled = (slot: Slot | undefined, images: CapturedImage[]): slot is Slot =>
  images.some(({ originalPhotoURL }) => originalPhotoURL === slot?.storedAddress);

function fillSlot(slots: Slot[], slot: Slot, images: CapturedImage[]) {
  const free = SLOTS.find((index) => !isFilled(slots[index], images));
  return free === undefined ? slots : Object.assign([...slots], { [free]: slot });
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: normalize(330, 'height') },
});
