import { setWebUserProperties } from '@/analytics/user-properties';
import { dispatch, getState } from '@/core/app-store';
import { userAPI } from '@/core/identity/endpoints';
import { removeFormerAccount } from '@/core/identity/user-slice';
import { quietly } from '@/core/maintenance/quiet-requests';
import { auth } from '@/platform/identity';

/**
 * Has the server move what the user made before signing in to their account. Start-up asks again for what failed:
 * the plants would be lost.
 */
export async function bringFormerAccounts() {
  const formerAccounts = getState().user.formerAccounts.filter(({ uid }) => uid === auth.currentUser?.uid);
  for (const { formerUid } of formerAccounts) {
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
