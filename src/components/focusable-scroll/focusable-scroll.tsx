import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';

type ChoiceProps = {
  isSelected: boolean;
  onPress: () => void;
  /** To be attached to the outer view: a choice is centred by its measured place. */
  onLayout: (event: LayoutChangeEvent) => void;
};

type FocusableScrollProps<Item extends object> = {
  data: Item[];
  RenderComponent: ComponentType<Item & ChoiceProps>;
  initialSelectionIndex?: number;
  onChange: (item: Item) => void;
};

/** A picker on a black strip that keeps the chosen item in the middle of the screen. */
export function FocusableScroll<Item extends object>({
  data,
  RenderComponent,
  initialSelectionIndex = 0,
  onChange,
}: FocusableScrollProps<Item>) {
  const scroll = useRef<ScrollView>(null);
  const places = useRef<{ x: number; width: number }[]>([]);
  const [selectedIndex, setSelectedIndex] = useState(initialSelectionIndex);
  const [isMeasured, setIsMeasured] = useState(false);

  const centre = (index: number) => {
    const place = places.current[index];
    if (place) scroll.current?.scrollTo({ x: place.x + place.width / 2 - SCREEN_WIDTH / 2, animated: true });
  };

  useEffect(() => setSelectedIndex(initialSelectionIndex), [initialSelectionIndex]);

  const centreFirst = useEffectEvent(centre);
  useEffect(() => {
    if (isMeasured) centreFirst(initialSelectionIndex);
  }, [isMeasured, initialSelectionIndex]);

  return (
    <ScrollView
      ref={scroll}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {data.map((item, index) => (
        <RenderComponent
          // biome-ignore lint/suspicious/noArrayIndexKey: a choice is its place in the list
          key={index}
          {...item}
          isSelected={index === selectedIndex}
          onPress={() => {
            setSelectedIndex(index);
            centre(index);
            onChange(item);
          }}
          onLayout={({ nativeEvent: { layout } }) => {
            places.current[index] = layout;
            if (index === data.length - 1) setIsMeasured(true);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: colorTokens.base.black },
  content: { paddingVertical: normalizedSizes.size2_5 },
});
