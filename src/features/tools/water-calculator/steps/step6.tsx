/*
 * Sends the gathered answers to the server and shows the amount of water that comes back. A
 * spinner stands in until there is an amount above zero. The outcome is also reported to the
 * calculator, which marks the quiz as finished on success and closes the sheet on failure. Once
 * shown, the amount can be switched between millilitres and ounces without another request.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SegmentedControls, Spinner, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { convertMlToOz, convertOzToMl } from '@/core/units';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { FluidScale, fluidScaleUnits } from '../constants';
import { usePostWaterCalculatorMutation } from '../endpoints';
import { type CalculationInfo, selectWaterCalculator } from '../slice';
import { useLandingEvents } from './use-landing-events';

/**
 * Compares with undefined instead of testing for truth, because `false` for a plant outdoors and 0
 * for a temperature are real answers. `isMetric` isn't looked at: Step4 stores it in the same
 * dispatch as the temperature, so one implies the other.
 */
const isComplete = (answers: CalculationInfo | null): answers is Required<CalculationInfo> =>
  answers !== null &&
  [answers.humidity, answers.isIndoor, answers.potDiameter, answers.temperature].every(
    (answer) => answer !== undefined,
  );

/**
 * Each is called when an outcome is known, not while the request is under way. Neither receives
 * the amount, since the calculator only needs to know how the quiz ended.
 */
type Step6Props = { onAmount: () => void; onError: () => void };

/** How much water the plant needs, or `onError` when nobody can say. */
export function Step6({ onAmount, onError }: Step6Props) {
  // Becomes null when the calculator ends the quiz, while this step is still on screen in the
  // closing sheet.
  const { calculationInfo } = useAppSelector(selectWaterCalculator);
  // `data` belongs to this mounted step, not to the slice, so clearing the answers doesn't take
  // away the amount that is shown.
  const [calculate, { data, isLoading, isError }] = usePostWaterCalculatorMutation();
  useLandingEvents('lnd_wc_step_6');

  // Posts when the step appears with complete answers, and again if they change while it is
  // mounted.
  useEffect(() => {
    // Answers that have just been reset to null are skipped, so closing the sheet doesn't trigger
    // a second request. `void` drops the promise on purpose: success and failure are read from the
    // mutation's state.
    if (isComplete(calculationInfo)) void calculate(calculationInfo);
  }, [calculationInfo, calculate]);

  // Undefined until a response arrives. The result is rounded down to whole millilitres, so 250.9
  // is shown as 250 and 0.7 becomes 0.
  const millilitres = data && Math.floor(data.data.result);
  // An amount of 0 counts as a failure, just like a failed request. The strict comparison keeps
  // undefined, which means still waiting, from being taken for one.
  const hasFailed = isError || millilitres === 0;
  // An effect event sees the latest callbacks without making them dependencies. The calculator
  // passes a new `onAmount` function on each render, and as a dependency that would report the
  // same outcome again and again.
  const report = useEffectEvent(() => (hasFailed ? onError() : onAmount()));
  // Depends on the outcome alone, so a render that changes neither value reports nothing.
  useEffect(() => {
    // While there is neither a failure nor an amount, nobody is told anything.
    if (hasFailed || millilitres) report();
  }, [hasFailed, millilitres]);

  // An amount of 0 keeps the spinner, so no "0ml" flashes up while `onError` closes the sheet.
  return millilitres && !isLoading ? (
    <WaterAmount millilitres={millilitres} />
  ) : (
    <View center height={normalizedSizes.size64}>
      <Spinner size="large" color={colorTokens.primary.default} />
    </View>
  );
}

/**
 * Mounted once the amount is known, and it holds its own copy of it in the unit on display.
 */
function WaterAmount({ millilitres }: { millilitres: number }) {
  // The number as shown, not always millilitres: it is replaced by the converted one at each
  // switch. The prop is read at mount only.
  const [amount, setAmount] = useState(millilitres);
  // The first entry has to be millilitres, because the initial amount is in that unit and the
  // label is simply put behind it.
  const [{ label }, setUnit] = useState(fluidScaleUnits[0]!);

  // Converts the number on screen, taken to be in the other unit than `next`, and not the original
  // millilitres. Rounding therefore shows on the way back: 250ml becomes 8oz, and 8oz becomes
  // 237ml, which the tests expect.
  const changeUnit = (next: (typeof fluidScaleUnits)[number]) => {
    // Both updates land in the same render, so a number never appears with the label of the other
    // unit.
    setUnit(next);
    setAmount(next.unit === FluidScale.OZ ? convertMlToOz(amount) : convertOzToMl(amount));
  };

  return (
    <View centerX space={normalizedSizes.size4}>
      <Text variant="largeTitle2" weight="extraBold" color={colorTokens.primary.default} aria-live="polite">
        {`${amount}${label.toLowerCase()}`}
      </Text>
      <Text role="heading" variant="headline2" weight="bold" center>
        {t('waterCalculator:step6.title')}
      </Text>
      <Text center color={colorTokens.foreground.mediumEmphasis}>
        {t('waterCalculator:step6.subtitle')}
      </Text>
      <SegmentedControls items={fluidScaleUnits} onChange={changeUnit} />
    </View>
  );
}
