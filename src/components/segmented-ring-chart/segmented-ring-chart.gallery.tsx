import { colorPrimitives, colorTokens, normalizedSizes } from '@/design-system/tokens';
import { AppIcon } from '../app-icon/app-icon';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { SegmentedRingChart } from './segmented-ring-chart';

const care = [
  { id: 'watering', value: 12, color: colorPrimitives.azureRadiance700 },
  { id: 'misting', value: 5, color: colorPrimitives.bermuda300 },
  { id: 'cutting', value: 2, color: colorPrimitives.salmon400 },
  { id: 'fertilizing', value: 4, color: colorPrimitives.deYork400 },
];

const gallery: Gallery = {
  title: 'SegmentedRingChart',
  states: {
    'four shares around the application mark': () => (
      <SegmentedRingChart segments={care} style={{ alignSelf: 'center' }}>
        <AppIcon />
      </SegmentedRingChart>
    ),
    'one share': () => (
      <SegmentedRingChart segments={care.slice(0, 1)} size={normalizedSizes.size40}>
        <Text weight="bold">100%</Text>
      </SegmentedRingChart>
    ),
    'nothing yet, on a track': () => (
      <SegmentedRingChart
        segments={[]}
        size={normalizedSizes.size40}
        showTrack
        trackColor={colorTokens.borders.default}
      />
    ),
  },
};

export default gallery;
