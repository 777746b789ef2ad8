/*
 * Shows the name of the plant held in the store and opens the plant search on a press.
 */
import { router } from 'expo-router';
import { FormSelector } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { selectSelectedPlant } from '@/features/catalogue/search/slice';

/** The plant that the question is about, picked in the plant search. */
export function PlantSelector() {
  // The question form reads the same selection and sets it to null after submitting, which empties
  // this row too.
  const plant = useAppSelector(selectSelectedPlant);
  return (
    <FormSelector
      label={t('askBotanist:newQuestion.fields:plantType:label')}
      text={plant?.name}
      placeholder={t('askBotanist:newQuestion.fields:plantType:text')}
      onPress={() => router.navigate({ pathname: '/search', params: { withResultCallback: 'true' } })}
    />
  );
}
