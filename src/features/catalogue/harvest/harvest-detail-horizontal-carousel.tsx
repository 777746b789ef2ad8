/*
 * Shows a carousel of entries and, on a press, a sheet with the pressed entry's name, picture and
 * description. The carousel reports only an id; the entry is looked up in the items, kept in state
 * and handed to the sheet.
 */
import { useRef, useState } from 'react';
import { HorizontalCarousel, type SheetHandle } from '@/components';
import { PlantDetailSheet } from '../panels/plant-detail-sheet';
import type { SimpleContent } from './schemas';

type HarvestDetailHorizontalCarouselProps = { sectionTitle: string; items: SimpleContent[] };

/** Entries of one line each; a press opens the whole text. */
export function HarvestDetailHorizontalCarousel({
  sectionTitle,
  items,
}: HarvestDetailHorizontalCarouselProps) {
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<SimpleContent>();

  const open = (id: number) => {
    // With a repeated id the first entry wins. The choice isn't cleared on closing, so it stays
    // until the next press.
    setChosen(items.find((item) => item.id === id));
    sheet.current?.show();
  };
  return (
    <>
      <HorizontalCarousel
        title={sectionTitle}
        items={items.map(({ id, name, description, image }) => ({
          id,
          title: name ?? undefined,
          subtitle: description ?? undefined,
          imageUrl: image?.url,
        }))}
        onPress={open}
      />
      <PlantDetailSheet
        sheetRef={sheet}
        plantDetail={{ name: chosen?.name, image: chosen?.image?.url, description: chosen?.description }}
      />
    </>
  );
}
