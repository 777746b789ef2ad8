import { setIsAppInitialized } from '@/analytics/slice';
import { homeAPI } from '@/features/home/endpoints';
import { auth, signInAnonymously } from '@/platform/identity';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { api } from './api';
import { dispatch, getState } from './app-store';
import { catchUpInTime } from './catch-up';
import { addFormerAccount } from './identity/user-slice';
import { answerWith, envelope } from './testing/server';

const testAPI = api.injectEndpoints({
  endpoints: (build) => ({ getList: build.query<unknown, string>({ query: (path) => path }) }),
});
const TIPS = '/tips?locale=en';
const tip = {
  id: 1,
  key: 'mulch',
  title: 'Mulch',
  content: 'Keep roots cool.',
  month: 'June',
  locale: 'en',
  createdAt: '',
  updatedAt: '',
  image: { id: 1, url: '/mulch.webp' },
};
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

it('asks again for what failed while it is in use, but not at every look', async () => {
  resetPhone();
  makeStore();
  dispatch(setIsAppInitialized(true));
  jest.spyOn(console, 'error').mockImplementation();
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const lookAfter = async (seconds: number) => {
    now += seconds * 1000;
    catchUpInTime();
    await settled();
  };

  const refused = answerWith({ [TIPS]: { status: 500, body: {} } });
  const query = dispatch(homeAPI.endpoints.getTips.initiate());
  await query;
  for (const seconds of [0, 5, 5]) await lookAfter(seconds);
  expect(refused).toHaveLength(2);
  await lookAfter(10);
  await lookAfter(1);
  expect(refused).toHaveLength(3);

  const answered = answerWith({ [TIPS]: { body: envelope([tip]) } });
  await lookAfter(20);
  expect(getState().gardenTips.tips).toMatchObject([{ title: 'Mulch' }]);
  await lookAfter(60);
  expect(answered).toHaveLength(1);

  const unused = answerWith({ [TIPS]: { status: 500, body: {} } });
  await query.refetch();
  query.unsubscribe();
  await lookAfter(60);
  expect(unused).toHaveLength(1);
});

it('asks a server in trouble for a few things, other ones each time, and for the rest once it has one', async () => {
  resetPhone();
  makeStore();
  dispatch(setIsAppInitialized(true));
  jest.spyOn(console, 'error').mockImplementation();
  let now = Date.now() + 7_200_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  const paths = Array.from({ length: 15 }, (_, index) => `/list/${index}`);
  const lookLater = async () => {
    now += 60_000;
    catchUpInTime();
    await settled();
  };

  answerWith({});
  await Promise.all(paths.map((path) => dispatch(testAPI.endpoints.getList.initiate(path))));
  const refused = answerWith({});
  for (const count of [3, 6, 9, 12, 15]) {
    await lookLater();
    expect(new Set(refused.map(({ path }) => path)).size).toBe(count);
    expect(refused).toHaveLength(count);
  }

  const half = paths.slice(8);
  const answered = answerWith(Object.fromEntries(half.map((path) => [path, { body: {} }])));
  await lookLater();
  expect(answered.map(({ path }) => path)).toEqual(expect.arrayContaining(half));
  answered.length = 0;
  await lookLater();
  expect(answered.length).toBeLessThan(4);
});

it('has plants follow their owner that the server could not move when they signed in', async () => {
  resetPhone();
  makeStore();
  dispatch(setIsAppInitialized(true));
  const { user } = await signInAnonymously(auth);
  dispatch(addFormerAccount({ formerUid: 'before', uid: user.uid }));
  const path = '/user/me?anonymousAuthId=before';
  const requests = answerWith({ [path]: { body: envelope({}) } });
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  for (const _ of [1, 2]) {
    catchUpInTime();
    await settled();
  }
  expect(requests).toMatchObject([{ path }]);
});
