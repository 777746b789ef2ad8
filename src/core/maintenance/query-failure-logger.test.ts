import { AppState } from 'react-native';
import { setCurrentPathname, setOnboardingComplete } from '@/analytics/slice';
import { WaterCalculatorErrorCodes } from '@/features/tools/water-calculator/constants';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { api } from '../api';
import { dispatch, getState } from '../app-store';
import { userAPI } from '../identity/endpoints';
import { setUserId } from '../identity/user-slice';
import { prefetch } from '../prefetch';
import { customQueryError } from '../query-errors';
import { showFailure } from '../show-failure';
import { answerWith, envelope } from '../testing/server';
import { registerToast } from '../toast';
import { removeFalsyObjectValues, truncateAnalyticsValue } from './event-values';

const testAPI = api.injectEndpoints({
  endpoints: (build) => ({
    failWith: build.mutation<null, string>({
      queryFn: (code) => ({ error: customQueryError('No luck', code) }),
    }),
    change: build.mutation<unknown, string>({ query: (url) => ({ url, method: 'POST' }) }),
  }),
});

const change = (url: string) => dispatch(testAPI.endpoints.change.initiate(url));
const getCredits = () => dispatch(userAPI.endpoints.getCredits.initiate());
const reports = () =>
  recorded.filter(({ sink, name }) => sink === 'analytics' && name === 'request_failed').map((e) => e.params);
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  resetPhone();
  makeStore();
  dispatch(setOnboardingComplete(true));
  dispatch(setCurrentPathname('/home'));
  dispatch(setUserId('u1'));
});

it.each([
  { rtkEndpoint: 'getMe', call: () => dispatch(userAPI.endpoints.getMe.initiate('u1')) },
  { rtkEndpoint: 'getCredits', call: getCredits },
])('describes a refused $rtkEndpoint and covers the application', async ({ rtkEndpoint, call }) => {
  const down = { status: 503, body: { message: 'down' } };
  answerWith({ '/user/me?anonymousAuthId=u1': down, '/user/credit': down });
  await call();
  await settled();

  expect(reports()).toEqual([
    expect.objectContaining({
      status: 503,
      responseStatus: '503',
      requestMethod: 'GET',
      rtkEndpoint,
      currentPathname: '/home',
      networkType: 'wifi',
      isBackground: 'false',
      isSchemaError: 'false',
      xUserId: 'u1',
    }),
  ]);
  expect(getState().maintenance).toMatchObject({ isInMaintenance: true, error: { status: 503 } });
  expect(JSON.stringify(recorded.filter(({ sink }) => sink === 'crash'))).toContain('rtkQueryError');
});

it.each([
  { what: 'a change of their own', call: () => change('/my-garden/plant'), keepsPage: true },
  { what: 'a question', call: () => change('/identify'), keepsPage: false },
  { what: 'what the page shows', call: getCredits, keepsPage: false },
  {
    what: 'what start-up asked for',
    call: () => prefetch(userAPI.endpoints.getCredits, undefined, true),
    keepsPage: true,
  },
])('leaves the user’s page open after $what was refused: $keepsPage', async ({ call, keepsPage }) => {
  const refusal = { status: 500, body: {} };
  answerWith({ '/my-garden/plant': refusal, '/identify': refusal, '/user/credit': refusal });
  await call();
  await settled();
  expect(getState().maintenance).toMatchObject({ isInMaintenance: true, keepsPage });
});

it('gives a mutation the body of the refusal, as text', async () => {
  answerWith({ '/change': { status: 400, body: { data: 'no' } } });
  await change('/change');
  await settled();
  expect(reports()[0]).toMatchObject({ data: '{"data":"no"}', status: 400 });
  expect(reports()[0]).not.toHaveProperty('responseStatus');
});

it('names the fields that have another shape', async () => {
  const credits = [{ creditType: 'IDENTIFY', balance: 'three', lastBalanceRefillDate: '' }];
  answerWith({ '/user/credit': { body: envelope({ credits }) } });
  await getCredits();
  await settled();
  expect(reports()[0]).toMatchObject({ isSchemaError: 'true' });
  expect(reports()[0]?.errorMessage).toMatch(/^Schema Validation Error - data.credits\[0\].balance: /);
});

it('is told once of what the application asks for again and again, until it fails in another way', async () => {
  const refusals = [500, 500, 503, 503, 500];
  for (const status of refusals) {
    answerWith({ '/user/credit': { status, body: { time: Math.random() } } });
    await prefetch(userAPI.endpoints.getCredits, undefined);
  }
  await settled();
  expect(reports().map((params) => params?.status)).toEqual([500, 503, 500]);
  // Somebody who looks for themselves is a new case.
  await dispatch(userAPI.endpoints.getCredits.initiate(undefined, { forceRefetch: true }));
  await settled();
  expect(reports()).toHaveLength(4);
});

describe('maintenance mode', () => {
  it.each([
    { what: 'a prefetch', call: () => prefetch(userAPI.endpoints.getCredits, undefined) },
    {
      what: 'what is read anew after a change',
      async call() {
        answerWith({ '/user/credit': { body: envelope({}) } });
        await getCredits();
        answerWith({});
        dispatch(api.util.invalidateTags(['Credits']));
      },
    },
    {
      what: 'a query that ran out of time',
      call() {
        answerWith({ '/user/credit': 'never ends' });
        return getCredits();
      },
    },
    {
      what: 'a change that broke off because the application was left',
      async call() {
        answerWith({ '/my-garden/note': 'no answer' });
        AppState.currentState = 'background';
        await change('/my-garden/note');
        AppState.currentState = 'active';
      },
    },
  ])('stays off after $what, though the failure is reported', async ({ call }) => {
    answerWith({});
    jest.useFakeTimers();
    void call();
    await jest.advanceTimersByTimeAsync(90_100);
    jest.useRealTimers();
    await settled();
    expect(reports()).toHaveLength(1);
    expect(getState().maintenance.isInMaintenance).toBe(false);
  });

  it.each([
    { situation: 'during onboarding', change: () => dispatch(setOnboardingComplete(false)) },
    { situation: 'on an onboarding screen', change: () => dispatch(setCurrentPathname('/onboarding-login')) },
    { situation: 'offline', change: () => connect(false) },
    { situation: 'while nobody knows of the internet', change: () => connect(null) },
  ])('stays off $situation, though the failure is reported', async ({ change }) => {
    change();
    answerWith({ '/user/credit': 'no answer' });
    await getCredits();
    await settled();
    expect(reports()).toHaveLength(1);
    expect(getState().maintenance.isInMaintenance).toBe(false);
  });

  it.each([
    { code: WaterCalculatorErrorCodes.NOT_ENOUGH_WATER_CALCULATION_CREDIT, isReported: false },
    { code: 'no_daily_credit_remaining', isReported: true },
  ])('for the code $code: $isReported', async ({ code, isReported }) => {
    await dispatch(testAPI.endpoints.failWith.initiate(code));
    await settled();
    expect(reports()).toHaveLength(isReported ? 1 : 0);
    expect(getState().maintenance.isInMaintenance).toBe(isReported);
  });

  const connect = (isInternetReachable: boolean | null) => {
    phone.connection = { ...phone.connection, isInternetReachable };
  };
});

describe('on a Wi-Fi that leads nowhere', () => {
  // One notice speaks for a while.
  let now = Date.now();
  const save = async () => {
    await change('/my-garden/plant');
    showFailure();
  };

  it.each([
    { what: 'what the user asked for', call: getCredits, told: 1 },
    { what: 'much at once', call: () => Promise.all([getCredits(), change('/identify')]), told: 1 },
    { what: 'a change that its page has a word for, too', call: save, told: 1 },
    { what: 'start-up', call: () => prefetch(userAPI.endpoints.getCredits, undefined, true), told: 0 },
    { what: 'what was refused', call: () => change('/unknown'), told: 0 },
  ])('tells of the connection after $what: $told', async ({ call, told }) => {
    now += 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(now);
    phone.connection = { ...phone.connection, isInternetReachable: false };
    const show = jest.fn();
    registerToast({ show, hide() {} });
    answerWith({ '/user/credit': 'no answer', '/identify': 'no answer', '/my-garden/plant': 'no answer' });
    await call();
    await settled();
    expect(show.mock.calls.map(([{ message }]) => message)).toEqual(
      Array(told).fill(expect.stringContaining('problem with your connection')),
    );
  });
});

it('cuts and thins out what events carry', () => {
  expect(truncateAnalyticsValue('x'.repeat(150))).toHaveLength(100);
  expect(truncateAnalyticsValue(150)).toBe(150);
  expect(removeFalsyObjectValues({ a: 'text', b: '', c: 0, d: 'false' })).toEqual({ a: 'text', d: 'false' });
});
