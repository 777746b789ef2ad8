/*
 * Shows a question that opens to its answer with an animated height and opacity. The answer is
 * always mounted and measures itself, which gives the height to open to. React state drives the
 * arrow and the accessibility props, while shared values drive the animation without redrawing.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ChevronDown, ChevronUp } from '@/design-system/icons/chevrons';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';

type FAQItemProps = { question: string; answer: string; isLastElement: boolean };

export function FAQItem({ question, answer, isLastElement }: FAQItemProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Zero means not measured yet. The first layout sets it to the answer's height plus size6, which
  // leaves room for the area's padding; later layouts keep that value.
  const [openHeight, setOpenHeight] = useState(0);
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  const areaStyle = useAnimatedStyle(() => ({ height: height.get() }));
  const answerStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // Setting the state does not change isOpen within this call, so all three lines still see the
  // value from before the press.
  const toggle = () => {
    setIsOpen(!isOpen);
    height.set(withTiming(isOpen ? 0 : openHeight));
    opacity.set(withTiming(isOpen ? 0 : 1));
  };
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  return (
    <View style={!isLastElement && styles.separator}>
      <Pressable role="button" aria-expanded={isOpen} style={styles.question} onPress={toggle}>
        <Text variant="callout" weight="medium" style={styles.questionText}>
          {question}
        </Text>
        <Chevron />
      </Pressable>
      <AnimatedView style={[styles.area, areaStyle]}>
        {/* Out of the layout, so that it has its whole height, to open to, while the area is closed. */}
        <AnimatedView
          aria-hidden={!isOpen}
          style={[styles.answer, answerStyle]}
          onLayout={({ nativeEvent }) =>
            setOpenHeight(openHeight || nativeEvent.layout.height + normalizedSizes.size6)
          }
        >
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
            {answer}
          </Text>
        </AnimatedView>
      </AnimatedView>
    </View>
  );
}

/**
 * Used for the question and the answer alike, so that their edges line up.
 */
const INSET = normalizedSizes.size4;

/**
 * A closed area still takes up its padding, which gives the space below the question. The answer
 * hangs from the bottom edge and slides down as the area grows. Part of it could show in that
 * padding, so it is also faded to nothing when closed.
 */
const styles = StyleSheet.create({
  separator: { borderBottomWidth: 0.5, borderBottomColor: colorTokens.borders.default },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalizedSizes.size2,
    paddingTop: INSET,
    paddingHorizontal: INSET,
  },
  questionText: { flexShrink: 1 },
  area: { overflow: 'hidden', paddingTop: normalizedSizes.size1, paddingBottom: INSET },
  answer: { position: 'absolute', bottom: INSET, left: INSET, right: INSET },
});
