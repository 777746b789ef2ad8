import { setWebUserProperties } from '@/analytics/user-properties';
import { auth } from '@/platform/identity';
import { dispatch, getState } from '../app-store';
import { quietly } from '../maintenance/quiet-requests';
import { userAPI } from './endpoints';
import { removeFormerAccount } from './user-slice';

/** Whose plants the server has yet to move to the signed-in user. */
export const findFormerAccounts = () =>
  getState().user.formerAccounts.filter(({ uid }) => uid === auth.currentUser?.uid);

/**
 * Has the server move what the user made before signing in to their account. What failed is asked again, also by later
 * starts: the plants would be lost.
 */
export async function bringFormerAccounts() {
  for (const { formerUid } of findFormerAccounts()) {
    const request = quietly(dispatch(userAPI.endpoints.getMe.initiate(formerUid, { forceRefetch: true })));
    const { data, error } = await request;
    request.unsubscribe();
    // A failed call may still hold the answer of the call before.
    if (data && !error) {
      dispatch(removeFormerAccount(formerUid));
      setWebUserProperties({ platform: data.data.userSession?.platform ?? null });
    } else {
      console.error('Error fetching user data:', error);
    }
  }
}
