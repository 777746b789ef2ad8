import { getAppInstanceId, getInstallationId } from '@/platform/analytics';
import { getAndroidId } from '@/platform/application';
import { isAndroid } from '@/platform/os';
import { deleteSecureItem, getSecureItem, setSecureItem } from '@/platform/secure-store';
import { dispatch, getState } from '../app-store';
import { setUserId } from './user-slice';

const SECURE_KEY = 'verdletUserId';

/** Derives the id by which the server knows this installation. */
export async function initializeUserId() {
  const userId = isAndroid
    ? getAndroidId() || (await getServiceId())
    : (await getSecureItem(SECURE_KEY)) ||
      (await keepSecurely(getState().user.userId || (await getServiceId())));
  if (userId) dispatch(setUserId(userId));
}

const getServiceId = async () => (await getAppInstanceId()) || (await getInstallationId());

/** The secure store of iOS outlives the application, so that a new installation finds its user again. */
async function keepSecurely(userId: string) {
  if (userId) await setSecureItem(SECURE_KEY, userId);
  return userId;
}

export async function deletePersistedUserId() {
  if (isAndroid) return;
  try {
    await deleteSecureItem(SECURE_KEY);
  } catch (error) {
    console.error('Error deleting persisted user id', error);
  }
}
