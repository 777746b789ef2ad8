import { memo, type ReactNode, useLayoutEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { normalizedSizes } from '@/design-system/tokens';
import { isiOS } from '@/platform/os';
import { AnimatedView, View } from '../view/view';
import { slides } from './slides';
import { useFocusedFieldInView } from './use-focused-field-in-view';

type Direction = keyof typeof slides;
type StepProps = { stickyFooter?: ReactNode; children?: ReactNode };
type FlowStepsProps = StepProps & { stepStack: string[]; isStill: boolean };

/** Shows the step on top of the stack, and slides to another one the way the stack grew or shrank. */
export function FlowSteps({ stepStack, isStill, ...content }: FlowStepsProps) {
  const step = stepStack.at(-1);
  const depth = stepStack.length;
  const [shown, setShown] = useState<{ step?: string; depth: number; direction?: Direction }>({
    step,
    depth,
  });

  // The step that leaves is drawn once more before it goes, so that it learns which way.
  const isLeaving = step !== shown.step;
  const sameDirection = shown.direction ?? 'forward';
  const direction = depth < shown.depth ? 'backward' : depth > shown.depth ? 'forward' : sameDirection;
  useLayoutEffect(() => {
    if (isLeaving) setShown({ step, depth, direction });
  }, [isLeaving, step, depth, direction]);

  if (shown.step === undefined) return <Step {...content} />;
  // The first step comes with the page, and whichever is last goes down with it: neither slides.
  const entering = shown.direction && !isStill ? slides[shown.direction].entering : undefined;
  const exiting = isLeaving && !isStill ? slides[direction].exiting : undefined;
  return (
    <View flex={1} style={styles.viewport}>
      <AnimatedView key={shown.step} entering={entering} exiting={exiting} style={StyleSheet.absoluteFill}>
        <KeptStep isLeaving={isLeaving} {...content} />
      </AnimatedView>
    </View>
  );
}

/** A step that is leaving keeps what it showed: the content already belongs to the next one. */
const KeptStep = memo(
  ({ isLeaving: _, ...content }: StepProps & { isLeaving: boolean }) => <Step {...content} />,
  (_, next) => next.isLeaving,
);

function Step({ stickyFooter, children }: StepProps) {
  const { container, scrollView, onScroll } = useFocusedFieldInView();
  return (
    <>
      <View ref={container} flex={1}>
        <ScrollView
          ref={scrollView}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          // react-native-web takes all scrolling for a drag, also a browser's own to the field that has the focus.
          keyboardDismissMode={isiOS ? 'interactive' : 'none'}
          onScrollBeginDrag={Keyboard.dismiss}
          scrollEventThrottle={16}
          onScroll={onScroll}
        >
          {children}
        </ScrollView>
      </View>
      {stickyFooter !== undefined && (
        <View centerX p={normalizedSizes.size5}>
          {stickyFooter}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  viewport: { overflow: 'hidden' },
  content: { flexGrow: 1 },
});
