/*
 * Shows a card with the plant's location and, when pressed, finds out where the device is and
 * stores that with the plant. A press checks the permission and asks for the address; the address
 * then arrives through `useLocation`, and an effect sends it with the update mutation. If
 * permission is refused and can no longer be asked for, a sheet leads to the system settings
 * instead.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Button, Sheet, type SheetHandle, TaskCard, Text, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { PinLocationIcon } from '@/design-system/icons/pin-location-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { UseLocationStatus, useLocation } from '@/features/home/weather/use-location';
import { getLocationPermission } from '@/platform/location';
import { openSettings } from '@/platform/settings-page';
import { latestOf, useUpdateGardenPlantMutation } from '../endpoints';
import { selectMyGarden } from '../slice';
import { LocationSparkle } from './location-sparkle';
import type { SettingsPlant } from './use-settings-plant';

type PlantLocatorProps = {
  catalogueId: number;
  gardenPlant: NonNullable<SettingsPlant['gardenPlant']>;
};

/** Notes down where the plant stands: where the device is now. */
export function PlantLocator({ catalogueId, gardenPlant }: PlantLocatorProps) {
  // `plantId` is the id of the garden record here, compared with `_id` below and sent as
  // `plantGroupId`. The catalogue id comes separately as `catalogueId`.
  const { plantId, plantName, groupId } = gardenPlant;
  const { address, status, askPermission, getAddress } = useLocation({ shouldPromptSetting: false });
  const { allGardenPlants } = useAppSelector(selectMyGarden);
  const [updatePlant] = useUpdateGardenPlantMutation();
  const sheetRef = useRef<SheetHandle>(null);

  // Missing parts are dropped together with their comma: region and city give "region, city", a
  // region alone gives just "region". Without either the text is empty, and the card falls back to
  // the stored location.
  const found = [address?.address.region, address?.address.city].filter(Boolean).join(', ');
  const stored = allGardenPlants.find(({ _id }) => _id === plantId)?.location;

  // An effect event sees the current plant and group without making them reasons for the effect to
  // run. A change of the name alone therefore sends nothing.
  const store = useEffectEvent(() => {
    if (!found || !plantId || !plantName) return;
    // Values from `latestOf` win over the props, so a recent change of name or group is not
    // undone. The location comes last so that the new place replaces a stored one.
    const data = { strapiKey: catalogueId, name: plantName, groupId, ...latestOf(plantId), location: found };
    void updatePlant({ plantGroupId: plantId, data });
  });
  // Each time it is found: the same place may not have reached the server before.
  useEffect(() => {
    // Also runs after the first render, so an address that is already there by then is stored
    // without a press.
    if (address) store();
  }, [address]);

  const handleGetLocation = async () => {
    // Asking may give no result; the current permission is then read instead.
    const { granted, canAskAgain } = (await askPermission()) ?? (await getLocationPermission());
    // A refusal that is not final still goes on to `getAddress`. The sheet is kept for the case
    // where only the settings can help.
    if (granted || canAskAgain) await getAddress(true);
    else sheetRef.current?.show();
  };

  return (
    <>
      <TaskCard
        Icon={PinLocationIcon}
        title={t('plantDetail:careSettings.location.title')}
        subtitle={found || stored || t('plantDetail:careSettings.location.subtitle')}
        isLoading={status === UseLocationStatus.PENDING}
        onCardPress={() => void handleGetLocation()}
      />
      <Sheet ref={sheetRef} isModal showHandle={false}>
        <View centerX space={normalizedSizes.size5} pt={normalizedSizes.size5}>
          <LocationSparkle width={normalizedSizes.size28} height={normalizedSizes.size28} />
          <View space={normalizedSizes.size2}>
            <Text role="heading" variant="headline2" weight="bold" center>
              {t('plantDetail:careSettings.allowLocation')}
            </Text>
            <Text variant="body2" center color={colorTokens.foreground.mediumEmphasis}>
              {t('plantDetail:careSettings.allowLocationDescription')}
            </Text>
          </View>
        </View>
        <View pt={normalizedSizes.size6}>
          <Button title={t('plantDetail:careSettings.goToSettings')} onPress={() => void openSettings()} />
        </View>
      </Sheet>
    </>
  );
}
