import { FlashList } from '@shopify/flash-list';
import { router } from 'expo-router';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { Header, PlantCard, View } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';
import { selectMyGarden } from '@/features/my-garden/slice';
import { setReminderTaskPlant } from './slice';

/** The garden plant that a new task is for. */
export function CreateTaskPlantSelect() {
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  useEffect(() => logEvent('lnd_tasks_select_plant'), []);

  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header withBottomBorder backVisible center={t('myGarden:tasks.createTask.selectPlant')} />
      <FlashList
        data={allGardenPlants}
        contentContainerStyle={{ paddingBottom: bottom }}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item: { _id, name, thumbnail } }) => (
          <PlantCard
            variant="none"
            commonName={name}
            imageURL={thumbnail.url}
            onPress={() => {
              dispatch(setReminderTaskPlant({ id: _id, name, imageUrl: thumbnail.url }));
              router.back();
            }}
          />
        )}
      />
    </View>
  );
}
