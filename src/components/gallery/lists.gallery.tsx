/*
 * Supplies the gallery with lists, search results and option cards. The list components draw their
 * items through a component given to them, so `Room` and `Choice` are small stand-alone renderers,
 * both fed from `rooms`. The link to the camera is likewise shared, by the empty result and by the
 * info card alone.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LeafCycleIcon } from '@/design-system/icons/leaf-cycle-icon';
import { SunIcon } from '@/design-system/icons/sun-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { ExpandableSection } from '../expandable-section/expandable-section';
import { FocusableScroll } from '../focusable-scroll/focusable-scroll';
import { NoResult } from '../no-result/no-result';
import { ResultInfoCard } from '../result-info-card/result-info-card';
import { SheetOptionCard } from '../sheet-option-card/sheet-option-card';
import { Text } from '../text/text';
import { View } from '../view/view';
import { FullWidth, type Gallery } from './gallery';

/**
 * Holds translation keys and a route, not finished texts, so a change here shows in both states
 * that use it.
 */
const toCamera = {
  i18nKey: 'search:noResult.resultCardTitle',
  redirectRouteI18nKey: 'search:noResult.redirectPageName',
  redirectRouteName: '/identification-camera',
};

/**
 * The names serve as keys in `ExpandableSection`, so no two may be the same.
 */
const rooms = ['Balcony', 'Kitchen', 'Bedroom', 'Office', 'Hallway', 'Garden', 'Terrace'].map((name) => ({
  name,
}));

/**
 * Two tiles take 98% of the width, so a pair fits in one row with 2% left between or beside them.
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

/**
 * Takes its type from the `RenderComponent` prop itself, so a change there shows up here when
 * types are checked. The remaining props go to the touchable and come last, so they win over the
 * role and style set before them; without the spread they would be lost.
 */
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

const gallery: Gallery = {
  title: 'Lists and results',
  states: {
    // The box gives `NoResult` a fixed height to lay itself out in, as the gallery is not a whole
    // screen.
    NoResult: () => (
      <FullWidth>
        <View height={normalizedSizes.size80}>
          <NoResult
            title="No Results Found"
            subtitle="Try another name or take a photo"
            resultInfoProps={toCamera}
          />
        </View>
      </FullWidth>
    ),
    'NoResult with its own icon': () => (
      <View height={normalizedSizes.size56}>
        <NoResult
          title="Nothing grows here yet"
          subtitle="Add your first plant"
          icon={<LeafCycleIcon width={normalizedSizes.size13} height={normalizedSizes.size13} />}
        />
      </View>
    ),
    ResultInfoCard: () => (
      <FullWidth>
        <ResultInfoCard {...toCamera} />
      </FullWidth>
    ),
    SheetOptionCard: () => (
      <>
        <SheetOptionCard Icon={SunIcon} title="Take a Photo" subtitle="Use the camera" onPress={() => {}} />
        <SheetOptionCard Icon={LeafCycleIcon} title="Search" subtitle="Find it by name" onPress={() => {}} />
      </>
    ),
    ExpandableSection: () => (
      <ExpandableSection data={rooms} RenderComponent={Room} keyExtractor={({ name }) => name} />
    ),
    // The index counts from zero, so 3 begins with "Office" selected, the fourth of the seven
    // names.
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

const styles = StyleSheet.create({
  choice: { paddingVertical: normalizedSizes.size2, paddingHorizontal: normalizedSizes.size5 },
});

export default gallery;
