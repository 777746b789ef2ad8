import { showToast, type ToastOptions } from '@/core/toast';
import { t } from '@/core/translations';
import { getConnection } from '@/platform/connectivity';

/** A device that can't tell counts as offline. */
export const isNetworkConnected = async () => (await getConnection()).isConnected === true;

/** Asked before a plant is saved. Tells the user when it can't be. */
export async function isOnlineToSave(variant: ToastOptions['variant'] = 'info'): Promise<boolean> {
  const isConnected = await isNetworkConnected();
  if (!isConnected) showToast({ message: t('myGarden:addToGardenOffline'), variant });
  return isConnected;
}
