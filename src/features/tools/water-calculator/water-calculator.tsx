/*
 * Runs the water calculator as a short quiz in a bottom sheet: an introduction, the questions,
 * then the amount. The current step decides what is mounted, and the steps put their answers in
 * the store, not in this component. Presses on Next are gathered before they reach the step logic,
 * so quick tapping can't skip a question or close the result. Ending the quiz and clearing the
 * sheet are separate: answers go at once, while the step on screen is reset once the sheet is gone
 * or is about to open again.
 */
import { router } from 'expo-router';
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import {
  AnimatedView,
  Button,
  Pagination,
  type PaginationHandle,
  Sheet,
  type SheetHandle,
  Text,
  View,
} from '@/components';
import { getState } from '@/core/app-store';
import { useAppDispatch } from '@/core/hooks';
import { t } from '@/core/translations';
import { useGatheredPresses } from '@/core/use-gathered-presses';
import { ChevronLeft } from '@/design-system/icons/chevron-left';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { resetCalculationInfo } from './slice';
import { Step3, Step4, Step5 } from './steps/slider-steps';
import { Step1 } from './steps/step1';
import { Step2 } from './steps/step2';
import { Step6 } from './steps/step6';
import { DEBOUNCED_NEXT_MS, useSteps } from './use-steps';

/**
 * Step 0 is the introduction, steps 1 to 4 are the questions and step 5 is the amount. A further
 * question needs this number raised, a line among the steps below and a new index for those after
 * it.
 */
const QUESTIONS = 4;
const RESULT_STEP = QUESTIONS + 1;

/**
 * Lets the owner open the sheet again after the first time, when the component is already mounted
 * and its own mount effect won't run.
 */
export type WaterCalculatorHandle = { open: () => void };

/** Asks where a plant stands and tells how much water it needs. */
export function WaterCalculator({ ref }: { ref?: Ref<WaterCalculatorHandle> }) {
  const sheet = useRef<SheetHandle>(null);
  const dispatch = useAppDispatch();
  const { step, fading, moveTo, cancelMove, startAgain } = useSteps();
  // Whether the quiz has come to its end, so that the next opening starts from the beginning. A
  // ref is enough because nothing on screen depends on it; it is read in the sheet's callbacks.
  const isOver = useRef(false);

  // Shared by Next and the "don't know" buttons, so a mix of both is gathered as well. The
  // interval equals the fade-out, so a press made during a fade is held until the new step is
  // there.
  const { press, cancel } = useGatheredPresses(({ isDelayed }) => {
    // `step` changes only after the fade-out, so until then this aims at the same next step and
    // can't skip one.
    if (step < RESULT_STEP) moveTo(step + 1);
    // A press too many must not take away the amount that the user has just paid for.
    else if (!isDelayed) close();
  }, DEBOUNCED_NEXT_MS);

  const close = () => sheet.current?.hide();
  // Ends the quiz for good. The presses still waiting and the move still fading are both called
  // off, otherwise either could bring up another step in a sheet that is closing. `isOver` tells
  // `clearSheet` to go back to the introduction later.
  const endQuiz = () => {
    isOver.current = true;
    cancel();
    cancelMove();
    dispatch(resetCalculationInfo());
  };
  // The last step stays while the sheet slides away. Without answers, the calculator is about another plant now.
  const clearSheet = () => {
    // Reads the store directly to get its value at this moment. A plant may have been chosen right
    // before the opening, and a value from the last render would still show the old answers. If
    // the sheet was merely dismissed halfway, the answers are there and the step is kept.
    if (isOver.current || !getState().waterCalculator.calculationInfo) startAgain();
    // Used up, so the next visit can be left halfway and resumed.
    isOver.current = false;
  };

  // Clears once more although dismissing has done so already, since another plant may have been
  // chosen while the sheet was closed. It comes before showing, so the old step isn't seen.
  const open = () => {
    clearSheet();
    sheet.current?.show();
  };
  useImperativeHandle(ref, () => ({ open }));
  // The calculator is fetched only when somebody wants to see it, so it opens at once.
  useEffect(() => sheet.current?.show(), []);

  // Closes the sheet before navigating, so that it doesn't stay over the search screen.
  const choosePlant = () => {
    close();
    router.navigate('/water-calculator-search');
  };

  // True for steps 1 to 4; the introduction and the amount have no dots.
  const isQuestion = step > 0 && step < RESULT_STEP;
  // One step is mounted at a time, so going back to a question mounts it afresh with its default
  // position. A sheet on its way to a negative index is closing, and that drops the presses still
  // waiting, however it was closed. Back calls `moveTo` directly, without gathering, so it can
  // replace a move that is still fading.
  return (
    <Sheet
      ref={sheet}
      isModal
      showHandle={false}
      // The sheet would take a finger on a slider for one that drags it.
      enableContentPanningGesture={false}
      onClosePress={endQuiz}
      onAnimate={(_from, to) => to < 0 && cancel()}
      onDismiss={clearSheet}
      style={styles.sheet}
    >
      {step > 0 && <BackButton onPress={() => moveTo(step - 1)} />}
      <AnimatedView style={fading}>
        {step === 0 && <Step1 onPlantCardPressed={choosePlant} />}
        {step === 1 && <Step2 />}
        {step === 2 && <Step3 onDontKnowPressed={press} />}
        {step === 3 && <Step4 onDontKnowPressed={press} />}
        {step === 4 && <Step5 onMeasurePotPressed={press} />}
        {step === RESULT_STEP && <Step6 onAmount={() => (isOver.current = true)} onError={close} />}
      </AnimatedView>
      {isQuestion && <QuestionDots question={step - 1} />}
      <Button title={buttonTitle(step)} onPress={press} />
    </Sheet>
  );
}

/**
 * The button has one handler throughout and changes only its words: step 0 invites to start, step
 * 5 ends the quiz, and the questions in between say next.
 */
function buttonTitle(step: number) {
  if (step === 0) return t('waterCalculator:letsStart');
  return step === RESULT_STEP ? t('waterCalculator:great') : t('common:next');
}

/**
 * `question` counts from 0, so step 3 arrives here as 2 and lights the third dot.
 */
function QuestionDots({ question }: { question: number }) {
  const dots = useRef<PaginationHandle>(null);
  // The active dot is set through the handle and not by a prop, so it has to be repeated when the
  // question changes. A layout effect does this before the screen is painted, and the dots don't
  // lag behind the question.
  useLayoutEffect(() => dots.current?.setActiveDotIndex(question), [question]);
  return (
    <Pagination
      ref={dots}
      totalDotCount={QUESTIONS}
      activeDotColor={colorTokens.base.black}
      style={styles.dots}
    />
  );
}

/**
 * Lies at a fixed place in the corner, outside the part that fades, so it stays visible and can be
 * pressed during a change of step. `hitSlop` widens the area that reacts to a finger beyond the
 * small text.
 */
function BackButton({ onPress }: { onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.back} onPress={onPress}>
      <View row centerX space={normalizedSizes.size1}>
        <ChevronLeft color={colorTokens.primary.default} />
        <Text variant="callout" color={colorTokens.primary.default}>
          {t('common:back')}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: normalizedSizes.size18, gap: normalizedSizes.size6 },
  back: { position: 'absolute', top: normalizedSizes.size6, left: normalizedSizes.size5, zIndex: 1 },
  dots: { alignSelf: 'center' },
});
