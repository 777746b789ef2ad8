import type { RefObject } from 'react';
import { Button, Sheet, type SheetHandle, SteadyView, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { Step1 } from './step1';
import { Step2 } from './step2';
import { Step3 } from './step3';
import { useVacationSteps } from './use-vacation-steps';
import { WelcomeStep } from './welcome-step';

/** Plans the care of a vacation: the days, the schedule, and the way to whoever looks after the plants. */
export function VacationModeModal({ sheetRef }: { sheetRef: RefObject<SheetHandle | null> }) {
  const { step, hasRange, isPreviewReady, isBusy, ...flow } = useVacationSteps(sheetRef);

  const buttons = [
    <Button key="try" title={t('vacationMode:tryItNow')} onPress={flow.advance} />,
    <Button key="preview" title={t('common:next')} disabled={!hasRange} onPress={flow.advance} />,
    isPreviewReady && <Button key="done" title={t('common:next')} onPress={flow.advance} />,
    <View key="share" space={normalizedSizes.size3}>
      <Button title={t('common:share')} loading={isBusy} onPress={() => void flow.share()} />
      <Button variant="secondaryButton" title={t('common:gotIt')} onPress={flow.finish} />
    </View>,
  ];

  return (
    <Sheet
      ref={sheetRef}
      isModal
      snapPoints={[step === 0 ? '80%' : '90%']}
      enableDynamicSizing={false}
      // The sheet would take a finger on the schedule for one that drags it.
      enableContentPanningGesture={false}
      scrollEnabled
      onDismiss={flow.reset}
      footer={
        buttons[step] && (
          // The second half of a double tap would press what comes in the place of "Next".
          <SteadyView shown={step}>{buttons[step]}</SteadyView>
        )
      }
    >
      {step === 0 && <WelcomeStep />}
      {step === 1 && <Step1 />}
      {step === 2 && (
        <Step2 onHTMLGenerated={flow.setDocument} onFakeLoadingEnded={flow.handlePreviewReady} />
      )}
      {step === 3 && <Step3 />}
    </Sheet>
  );
}
