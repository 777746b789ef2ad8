import { useRef, useState } from 'react';
import { Pressable } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { playHaptic } from '@/platform/haptics';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';
import { SEGMENT_WIDTH, styles } from './styles';

type Item = { id: string | number; label: string };
type SegmentedControlsProps<Option extends Item> = { items: Option[]; onChange?: (item: Option) => void };

/** Switches between a few short options, such as units. Begins with the first. */
export function SegmentedControls<Option extends Item>({ items, onChange }: SegmentedControlsProps<Option>) {
  const [selectedId, setSelectedId] = useState(items[0]?.id);
  const isAnimating = useRef(false);
  const offset = useSharedValue(0);
  const pillPlace = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const endSlide = () => {
    isAnimating.current = false;
  };
  const choose = (item: Option, index: number) => {
    if (isAnimating.current || item.id === selectedId) return;
    isAnimating.current = true;
    offset.set(withTiming(SEGMENT_WIDTH * index, { duration: 300 }, () => scheduleOnRN(endSlide)));
    setSelectedId(item.id);
    if (!onChange) return;
    onChange(item);
    void playHaptic('medium');
  };

  return (
    <View role="radiogroup" style={styles.bar}>
      <AnimatedView style={[styles.pill, pillPlace]} />
      {items.map((item, index) => (
        <Pressable
          key={item.id}
          role="radio"
          aria-checked={item.id === selectedId}
          style={styles.option}
          onPress={() => choose(item, index)}
        >
          <Text variant="caption" weight="semibold" style={styles.label}>
            {item.label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}
