import { api } from '../api';
import { dispatch } from '../app-store';
import { validatedBy } from '../validated-by';
import { refreshAccount } from './account-change';
import type { Credit } from './credit';
import { type CreditResponse, CreditResponseScheme, MigrationResponseScheme } from './schemas';
import { setPlatform } from './user-slice';

export const userAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getCredits: build.query<CreditResponse, void>({
      query: () => ({ url: '/user/credit', responseHandler: validatedBy(CreditResponseScheme) }),
      providesTags: ['Credits'],
      keepUnusedDataFor: 0,
    }),
    getMe: build.query({
      async queryFn(anonymousAuthId: string, { dispatch }, _, request) {
        const answer = await request(`/user/me?anonymousAuthId=${encodeURIComponent(anonymousAuthId)}`);
        if (answer.error) return { error: answer.error, meta: answer.meta };

        const account = MigrationResponseScheme.parse(answer.data);
        dispatch(setPlatform(account.data.userSession?.platform ?? null));
        // What was made under the former account may have joined what this one has.
        refreshAccount();
        return { data: account };
      },
      keepUnusedDataFor: 0,
    }),
    setNotificationToken: build.mutation<unknown, { notificationToken: string }>({
      query: ({ notificationToken }) => ({
        url: '/user/notification',
        method: 'PATCH',
        body: { notificationToken, utcOffset: -new Date().getTimezoneOffset() },
        responseHandler: 'text',
      }),
    }),
  }),
});

export const {
  useGetCreditsQuery,
  useLazyGetCreditsQuery,
  useLazyGetMeQuery,
  useSetNotificationTokenMutation,
} = userAPI;

/** The balances as they are now; nothing when the server doesn't tell. */
export async function readCredits() {
  const { data, isError } = await dispatch(
    userAPI.endpoints.getCredits.initiate(undefined, { forceRefetch: true, subscribe: false }),
  );
  // A failed call may still hold the answer of the call before.
  return isError || !data ? undefined : (data.data.credits ?? []);
}

export function useCreditBalance(type: Credit) {
  const { data, isLoading } = useGetCreditsQuery();
  const credit = data?.data.credits?.find(({ creditType }) => creditType === type);
  return { hasCredit: (credit?.balance ?? 0) > 0, isLoading };
}
