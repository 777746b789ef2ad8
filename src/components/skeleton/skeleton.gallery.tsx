import { normalizedSizes } from '@/design-system/tokens';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { HorizontalSegmentedControl } from '../horizontal-segmented-control/horizontal-segmented-control';
import { View } from '../view/view';
import { Skeleton } from './skeleton';

const { size2, size3, size4, size5, size16 } = normalizedSizes;

const tabs = (...labels: string[]) => labels.map((label) => ({ value: label, label }));
const periods = tabs('Week', 'Month', 'Year');
const categories = tabs('Flowering plants', 'Succulents', 'Trees and shrubs', 'Herbs', 'Mushrooms');

const gallery: Gallery = {
  title: 'Loading and tabs',
  states: {
    Skeleton: () => (
      <View row centerX space={size4}>
        <Skeleton width={size16} height={size16} radius={size4} />
        <View flex={1} space={size3}>
          <Skeleton height={size5} radius={size2} width="70%" />
          <Skeleton height={size4} radius={size2} delayMs={200} />
        </View>
      </View>
    ),
    'HorizontalSegmentedControl that fits': () => (
      <FullWidth>
        <HorizontalSegmentedControl items={periods} />
      </FullWidth>
    ),
    'HorizontalSegmentedControl that scrolls': () => (
      <FullWidth>
        <HorizontalSegmentedControl items={categories} defaultValue="Trees and shrubs" />
      </FullWidth>
    ),
  },
};

export default gallery;
