/*
 * Cuts a list down to its first items, groups them into rows and adds a toggle when there is more
 * to show. Expansion lives in local state; the caller is told of changes but cannot steer them.
 * Rows fade in and out, while the toggle below glides to its new place.
 */
import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Easing, FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';

/**
 * Items must be objects, since their fields are spread as props.
 */
type ExpandableSectionProps<Item extends object> = {
  data: Item[];
  /** Receives the item's fields as its props. */
  RenderComponent: ComponentType<Item>;
  /**
   * Keys must be unique within the data, as they identify both items and rows.
   */
  keyExtractor: (item: Item, index: number) => string;
  visibleItemCount?: number;
  /**
   * Must be at least 1, because the number of rows is found by dividing by it.
   */
  perRowItemCount?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onChange?: (isExpanded: boolean) => void;
};

// React Native's own LayoutAnimation does nothing on Android while `enableLayoutAnimationsOnAndroid` is off.
const moving = LinearTransition.duration(300).easing(Easing.bezier(0.42, 0, 0.58, 1));

/** A grid that shows its first items until the user asks for more. */
export function ExpandableSection<Item extends object>({
  data,
  RenderComponent,
  keyExtractor,
  visibleItemCount = 4,
  perRowItemCount = 2,
  contentContainerStyle,
  onChange,
}: ExpandableSectionProps<Item>) {
  const [isExpanded, setIsExpanded] = useState(false);

  // Both cases start at the first item, so an item keeps its index, and with it its key, when the
  // grid expands.
  const items = (isExpanded ? data : data.slice(0, visibleItemCount)).map((item, index) => ({
    item,
    key: keyExtractor(item, index),
  }));
  // Rounding up keeps a last row that is not full: seven items at three to a row give slices 0 to
  // 3, 3 to 6 and 6 to 9, the last with one item.
  const rows = Array.from({ length: Math.ceil(items.length / perRowItemCount) }, (_, row) =>
    items.slice(row * perRowItemCount, (row + 1) * perRowItemCount),
  );

  // Both lines read the value of the current render, so the state and the listener get the same
  // new one.
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onChange?.(!isExpanded);
  };

  // A row's key joins its items' keys, so a row that gains items counts as new and fades in again.
  // At three to a row, d alone becomes def on expanding and is replaced, while abc stays mounted.
  // A visible count that is a multiple of the row length avoids this.
  return (
    <>
      <View style={contentContainerStyle}>
        {rows.map((row) => (
          <AnimatedView
            key={row.map(({ key }) => key).join('-')}
            row
            entering={FadeIn}
            exiting={FadeOut}
            style={styles.row}
          >
            {row.map(({ item, key }) => (
              <RenderComponent key={key} {...item} />
            ))}
          </AnimatedView>
        ))}
      </View>
      {data.length > visibleItemCount && (
        <AnimatedView layout={moving}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            style={styles.toggle}
            onPress={toggle}
          >
            <Text variant="callout" weight="bold">
              {t(isExpanded ? 'common:showLess' : 'common:showMore')}
            </Text>
          </TouchableOpacity>
        </AnimatedView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: normalizedSizes.size2 },
  toggle: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: normalizedSizes.size5,
    marginTop: normalizedSizes.size2,
    padding: normalizedSizes.size3,
    borderRadius: normalizedSizes.size2,
    backgroundColor: colorTokens.componentColors.buttons.secondaryButton.bg,
  },
});
