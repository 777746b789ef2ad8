/*
 * Asks whether the plant is indoors or outdoors and stores the choice as a boolean among the
 * calculator's answers.
 */
import { useAppDispatch } from '@/core/hooks';
import { t } from '@/core/translations';
import { setCalculationInfo } from '../slice';
import { AreaSelector } from './area-selector';
import { StepLayout } from './step-layout';
import { useLandingEvents } from './use-landing-events';

/** Where the plant stands. */
export function Step2() {
  // The area becomes `isIndoor`, true for "indoor" and false for anything else. Step6 sends
  // nothing while it is undefined, so the preselected area has to be reported too, not just a
  // change; the tests go on without choosing and still expect a request.
  const dispatch = useAppDispatch();
  useLandingEvents('lnd_wc_step_2');
  return (
    <StepLayout title={t('waterCalculator:step2.title')}>
      <AreaSelector
        defaultArea="indoor"
        onAreaSelect={(area) => dispatch(setCalculationInfo({ isIndoor: area === 'indoor' }))}
      />
    </StepLayout>
  );
}
