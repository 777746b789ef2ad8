/*
 * Shows the expandable grid in the gallery with seven rooms, more than the four visible at first,
 * so that the toggle appears.
 */
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { View } from '../view/view';
import { ExpandableSection } from './expandable-section';

/**
 * Wrapped into objects because the grid spreads each item into the component's props.
 */
const rooms = ['Balcony', 'Kitchen', 'Bedroom', 'Office', 'Hallway', 'Garden', 'Terrace'].map((name) => ({
  name,
}));

/**
 * Two rooms of 49% share a row, and the remaining 2% becomes the gap between them.
 */
const Room = ({ name }: { name: string }) => (
  <View
    center
    width="49%"
    py={normalizedSizes.size5}
    radius={normalizedSizes.size4}
    color={colorTokens.surface.primary}
  >
    <Text variant="callout">{name}</Text>
  </View>
);

const gallery: Gallery = {
  title: 'ExpandableSection',
  states: {
    ExpandableSection: () => (
      <ExpandableSection data={rooms} RenderComponent={Room} keyExtractor={({ name }) => name} />
    ),
  },
};

export default gallery;
