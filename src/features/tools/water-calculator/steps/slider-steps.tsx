/*
 * Asks for the three answers that are numbers: humidity, temperature and pot diameter. Each step
 * dispatches what its slider reports into the water calculator slice, where the answers gather
 * until the last step sends them. Temperature and diameter share a slider that can switch between
 * a metric and another unit, while humidity has a single fixed range. The order matters: the
 * temperature step stores which system was used, and the diameter step reads that back to bring
 * its own number into the same system.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BadgeButton, SegmentedControls, Slider, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { convertCmToIn, convertInToCm } from '@/core/units';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { getLocale } from '@/platform/locale';
import { humidityRange, measurementUnits, temperatureUnits } from '../constants';
import { DiameterIcon, HumidityIcon, TemperatureIcon } from '../icons';
import { selectWaterCalculator, setCalculationInfo } from '../slice';
import { StepLayout } from './step-layout';
import { useLandingEvents } from './use-landing-events';

const { primaryButton } = colorTokens.componentColors.buttons;

/**
 * "Don't know" writes nothing to the slice. The calculator passes the same handler here as to its
 * Next button, so the humidity last reported by the slider stands as the answer. The tests press
 * it with the slider untouched and expect the start value, 40, to be sent.
 */
export function Step3({ onDontKnowPressed }: { onDontKnowPressed: () => void }) {
  const dispatch = useAppDispatch();
  const title = t('waterCalculator:step3.title');
  useLandingEvents('lnd_wc_step_3');
  return (
    <StepLayout icon={<HumidityIcon />} title={title}>
      <Slider
        aria-label={title}
        {...humidityRange}
        start={40}
        onChange={(humidity) => dispatch(setCalculationInfo({ humidity }))}
      />
      <DontKnowButton title={t('waterCalculator:step3.dontKnowButtonTitle')} onPress={onDontKnowPressed} />
    </StepLayout>
  );
}

/**
 * The temperature is stored as it is shown, without conversion, so `isMetric` has to travel in the
 * same dispatch: 50 with `isMetric` false is a Fahrenheit reading. Storing one without the other
 * would leave the number ambiguous and make Step5 convert in the wrong cases.
 */
export function Step4({ onDontKnowPressed }: { onDontKnowPressed: () => void }) {
  const dispatch = useAppDispatch();
  useLandingEvents('lnd_wc_step_4');
  return (
    <MeasureStep
      icon={<TemperatureIcon />}
      title={t('waterCalculator:step4.title')}
      units={temperatureUnits}
      onMeasure={(temperature, isMetric) => dispatch(setCalculationInfo({ temperature, isMetric }))}
    >
      <DontKnowButton title={t('waterCalculator:step4.dontKnowButtonTitle')} onPress={onDontKnowPressed} />
    </MeasureStep>
  );
}

/**
 * Depends on Step4 having stored `isMetric` first. The slider here can be set to either unit
 * whatever was chosen for the temperature, but the stored diameter has to be in the system of the
 * temperature.
 */
export function Step5({ onMeasurePotPressed }: { onMeasurePotPressed: () => void }) {
  const dispatch = useAppDispatch();
  const { calculationInfo } = useAppSelector(selectWaterCalculator);
  useLandingEvents('lnd_wc_step_5', 'lnd_measure_the_pot');

  // Runs for what the slider reports, with `isMetric` telling the unit on screen now, not the one
  // stored with the temperature.
  const measure = (shown: number, isMetric: boolean) => {
    // The direction follows from the unit on screen: a metric number can only need turning into
    // inches, any other only into centimetres.
    const convert = isMetric ? convertCmToIn : convertInToCm;
    // A number already in the system of the temperature is stored untouched, so it isn't rounded
    // by a needless conversion. With a temperature in °C and a pot of 11 inches, `false === true`
    // fails and 11 becomes 28 cm; with a temperature in °F the same 11 is stored as 11.
    const potDiameter = isMetric === calculationInfo?.isMetric ? shown : convert(shown);
    dispatch(setCalculationInfo({ potDiameter }));
  };

  return (
    <MeasureStep
      icon={<DiameterIcon />}
      title={t('waterCalculator:step5.title')}
      units={measurementUnits}
      onMeasure={measure}
    >
      <DontKnowButton title={t('waterCalculator:step5.dontKnowButtonTitle')} onPress={onMeasurePotPressed} />
    </MeasureStep>
  );
}

/**
 * What differs between the two steps that measure in a choice of units; the chosen unit and the
 * order of the choices stay inside MeasureStep.
 */
type MeasureStepProps = {
  icon: ReactNode;
  title: string;
  /** The metric one first. */
  units: typeof temperatureUnits;
  /** Receives the number as it is shown, in whichever unit. */
  onMeasure: (value: number, isMetric: boolean) => void;
  children: ReactNode;
};

/** A slider in either of two units, from the middle of its range. */
function MeasureStep({ icon, title, units, onMeasure, children }: MeasureStepProps) {
  // Celsius phones get the metric unit first, all others, including those whose setting is null,
  // get the reverse. The array is copied before `reverse`, which works in place and would
  // otherwise reorder the shared constant and break the `units[0]` test below. The lazy initial
  // state fixes the order for as long as the step is mounted.
  const [items] = useState(() => (getLocale().temperatureUnit === 'celsius' ? units : [...units].reverse()));
  // Starts with the first choice, which is the unit that suits the phone.
  const [unit, setUnit] = useState(items[0]!);
  // Both follow the chosen unit, so a switch gives the slider a new range, a new middle to start
  // from and a new label. The tests expect 18 after a press on °C and 50 after one on °F, with the
  // slider untouched. Labels that begin with a degree sign keep their capital, others are lowered,
  // so "CM" reads "cm". Comparing with `units[0]` by identity works in either order, because the
  // reversed copy holds the same objects.
  const { label, range } = unit;
  return (
    <StepLayout icon={icon} title={title}>
      <SegmentedControls items={items} onChange={setUnit} />
      <Slider
        aria-label={title}
        {...range}
        start={(range.min + range.max) / 2}
        unit={label.startsWith('°') ? label : label.toLowerCase()}
        onChange={(value) => onMeasure(value, unit === units[0])}
      />
      {children}
    </StepLayout>
  );
}

/**
 * Leaves it to the step what not knowing means; the button itself neither reads nor changes an
 * answer.
 */
const DontKnowButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <View centerX>
    <BadgeButton
      title={title}
      textProps={{ color: primaryButton.fg3 }}
      style={styles.dontKnow}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  dontKnow: { height: normalizedSizes.size9, backgroundColor: primaryButton.bgDisabled },
});
