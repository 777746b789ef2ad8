/*
 * Introduces the calculator before the first question, with a title, a short explanation and the
 * plant it is about. It reads the plant from the slice but stores no answer; a press on the plant
 * card is handed to the calculator, which closes the sheet and goes to the plant search.
 */
import { PlantCard, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { WaterCalculatorIcon } from '../icons';
import { selectWaterCalculator } from '../slice';
import { StepLayout } from './step-layout';
import { useLandingEvents } from './use-landing-events';

/** What the calculator does, and for which plant. */
export function Step1({ onPlantCardPressed }: { onPlantCardPressed: () => void }) {
  // May be empty, since the calculator can be opened without a plant. The card is then left out
  // and the questions can still be answered, because the plant isn't among the answers that Step6
  // waits for.
  const { selectedPlant } = useAppSelector(selectWaterCalculator);
  useLandingEvents('lnd_wc_step_1');
  return (
    <View space={normalizedSizes.size4}>
      <StepLayout
        icon={<WaterCalculatorIcon width={normalizedSizes.size28} height={normalizedSizes.size28} />}
        title={t('waterCalculator:step1.title')}
      />
      <Text center color={colorTokens.foreground.mediumEmphasis}>
        {t('waterCalculator:step1.subtitle')}
      </Text>
      {selectedPlant && (
        <PlantCard
          commonName={selectedPlant.name}
          scientificName={selectedPlant.botanicalName}
          imageURL={selectedPlant.thumbnail.url}
          onPress={onPlantCardPressed}
        />
      )}
    </View>
  );
}
