/*
 * Feeds the panels with sample data for the component gallery. Each entry in `states` is a
 * component that renders one panel. The sheet needs a ref and something to press before it shows,
 * so it gets a component of its own.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { FullWidth, type Gallery } from '@/components/gallery/gallery';
import { plantPicture } from '@/components/gallery/gallery-pictures';
import { Nutrition } from './nutrition';
import { PlantCompatibility } from './plant-compatibility';
import { PlantDetailSheet } from './plant-detail-sheet';
import { QuickInfo } from './quick-info';

/**
 * Has one entry for each kind that `QuickInfo` knows. `as const` keeps every `type` a literal;
 * widened to `string`, the items would no longer fit `QuickInfoItem`.
 */
const everyKind = [
  { type: 'water', content: 'Every 2 days' },
  { type: 'sun', content: 'Full sun' },
  { type: 'season', content: 'May – October' },
  { type: 'soil_ph', content: '6.0–6.8' },
  { type: 'frost', content: 'Frost Intolerant' },
  { type: 'germination', content: '7 days' },
  { type: 'harvest', content: '75 days' },
  { type: 'spacing', content: '60 cm' },
  { type: 'depth', content: '1 cm' },
  { type: 'mature_height', content: '180 cm' },
] as const;

/**
 * The last two cover gaps in the data: a neighbour without a picture, and one without a name,
 * whose tile shows "-".
 */
const neighbours = [
  { plantName: 'Basil', plantImage: plantPicture('harvest-basil'), compatible: true },
  { plantName: 'Potato', plantImage: plantPicture('item-potato'), compatible: false },
  { plantName: 'Without a picture', compatible: true },
  { plantImage: '/pictures/none.webp', compatible: false },
];

/**
 * The array index serves as the id, giving 0, 1 and 2.
 */
const nutrients = ['tangerine', 'banana', 'grain'].map((name, id) => ({
  id,
  image: { url: plantPicture(`cut-${name}`) },
}));

/**
 * Repeats a 41-character sentence 30 times, 1230 characters in all, to try out the description's
 * capped height and scrolling.
 */
function LongText() {
  const sheet = useRef<SheetHandle>(null);
  const description = 'Rinse them off with a firm jet of water. '.repeat(30);
  return (
    <>
      <Button title="A long text without a picture" onPress={() => sheet.current?.show()} />
      <PlantDetailSheet sheetRef={sheet} plantDetail={{ name: 'Aphids', description }} />
    </>
  );
}

const gallery: Gallery = {
  title: 'Harvest panels',
  states: {
    // The spread makes a mutable copy, because `items` doesn't accept the read-only tuple.
    QuickInfo: () => <QuickInfo items={[...everyKind]} />,
    PlantCompatibility: () => (
      <FullWidth>
        <PlantCompatibility sectionTitle="Neighbours" items={neighbours} />
      </FullWidth>
    ),
    Nutrition: () => (
      <FullWidth>
        <Nutrition sectionTitle="Nutrition" nutrients={nutrients} />
      </FullWidth>
    ),
    PlantDetailSheet: LongText,
  },
};

export default gallery;
