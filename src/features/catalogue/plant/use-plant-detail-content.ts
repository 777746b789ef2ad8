import { useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { selectIdentification } from '@/features/identification/slice';
import { useLazyGetPlantDetailQuery } from './endpoints';
import type { PlantDetailContent } from './schemas';

/** A plant's record: of the on-device classifier where it has just identified this very plant, else of the server. */
export function usePlantDetailContent(id?: string) {
  const { identificationSource, sdkPlantDetail, sdkReferenceImages } = useAppSelector(selectIdentification);
  const [load, { data, isLoading }] = useLazyGetPlantDetailQuery();

  const onDevice =
    identificationSource === 'on_device' && sdkPlantDetail?.id === Number(id) ? sdkPlantDetail : null;
  const isOnDevice = onDevice !== null;

  useEffect(() => {
    if (id && !isOnDevice) void load(id);
  }, [id, isOnDevice, load]);

  const content: PlantDetailContent | undefined = onDevice
    ? { ...onDevice, images: sdkReferenceImages.length > 0 ? sdkReferenceImages : onDevice.images }
    : data;
  return { content, isLoading: !isOnDevice && isLoading, isOnDevice };
}
