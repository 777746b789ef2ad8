import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import type { Gallery } from '@/components/gallery/gallery';
import { AddPlantModal } from './add-plant-modal';

function WithButton() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button title="Add a plant" onPress={() => sheet.current?.show()} />
      <AddPlantModal sheetRef={sheet} />
    </>
  );
}

export default { title: 'AddPlantModal', states: { 'opened by a button': WithButton } } satisfies Gallery;
