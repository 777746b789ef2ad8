import { StyleSheet, TouchableOpacity } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { FullWidth, type Gallery } from '../gallery/gallery';
import { Text } from '../text/text';
import { FocusableScroll } from './focusable-scroll';

const rooms = ['Balcony', 'Kitchen', 'Bedroom', 'Office', 'Hallway', 'Garden', 'Terrace'].map((name) => ({
  name,
}));

const Choice: React.ComponentProps<typeof FocusableScroll<{ name: string }>>['RenderComponent'] = ({
  name,
  isSelected,
  ...touchable
}) => (
  <TouchableOpacity accessibilityRole="tab" aria-selected={isSelected} style={styles.choice} {...touchable}>
    <Text
      variant="footnote"
      weight={isSelected ? 'bold' : 'regular'}
      color={isSelected ? colorTokens.componentColors.buttons.tertiaryButton.fg : colorTokens.base.white}
    >
      {name}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  choice: { paddingVertical: normalizedSizes.size2, paddingHorizontal: normalizedSizes.size5 },
});

const gallery: Gallery = {
  title: 'FocusableScroll',
  states: {
    FocusableScroll: () => (
      <FullWidth>
        <FocusableScroll
          data={rooms}
          RenderComponent={Choice}
          initialSelectionIndex={3}
          onChange={() => {}}
        />
      </FullWidth>
    ),
  },
};

export default gallery;
