import { type Href, router, Stack } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { StrictMode } from 'react';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { IdentificationReferrer, IdentificationType } from '../constants';
import { setIdentificationType } from '../slice';
import { openProcessing, startIdentification } from '../start-identification';
import { IdentificationProcess } from './identification-process';

let store: ReturnType<typeof makeStore>;
let app: ReturnType<typeof renderRouter>;

const CAMERA = '/identification-camera';
const Screen = () => null;
const Group = () => <Stack />;

/** The application's groups: replacing a screen in one must leave the others as they are. */
const routes = {
  _layout: () => (
    <StrictMode>
      <Provider store={store}>
        <Stack />
      </Provider>
    </StrictMode>
  ),
  home: Screen,
  'no-result': Screen,
  'offline-blocker': Screen,
  '(identification)/_layout': Group,
  '(identification)/identification-camera': Screen,
  '(identification)/identification-process': IdentificationProcess,
  '(identification)/no-identification-result': Screen,
  '(detail)/_layout': Group,
  '(detail)/disease-detail': Screen,
  '(detail)/mushroom-detail': Screen,
};

const mushroom = (id: number) => ({
  id,
  name: 'Chanterelle',
  botanicalName: 'Cantharellus',
  thumbnail: null,
});
const disease = (id: number) => ({
  id,
  name: 'Rust',
  createdAt: '',
  updatedAt: '',
  publishedAt: '',
  locale: 'en',
  thumbnail: { url: '' },
});

function answer(...results: unknown[]) {
  const credits = ['MUSHROOM_IDENTIFY', 'DISEASE_IDENTIFY'].map((creditType) => ({
    creditType,
    balance: 1,
    lastBalanceRefillDate: '',
  }));
  const found = { body: envelope(results) };
  return answerWith({
    '/user/credit': { body: envelope({ credits }) },
    '/mushroom/identify?locale=en': found,
    '/disease-identify?locale=en': found,
  });
}

/** In small steps, since what a timer changed is drawn, and sets the next timer, only at the end of each. */
async function pass(milliseconds: number) {
  for (let passed = 0; passed <= milliseconds; passed += 100) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(100, milliseconds - passed)));
  }
}
const address = () => app.getPathnameWithParams();
const goBack = async () => {
  act(() => router.back());
  await pass(0);
  return app.getPathname();
};

async function start({
  from = CAMERA,
  referrer,
  type = IdentificationType.MUSHROOM,
}: {
  from?: string;
  referrer?: IdentificationReferrer;
  type?: IdentificationType;
} = {}) {
  app = renderRouter(routes, { initialUrl: '/home' });
  if (from !== '/home') act(() => router.navigate(from as Href));
  store.dispatch(setIdentificationType(type));
  const photo = { originalPhotoURL: 'file:///photo.jpg', rescaledPhotoURL: 'file:///small.jpg' };
  act(() => startIdentification(photo, 'camera', referrer));
  await pass(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  store = makeStore();
  jest.spyOn(console, 'error').mockImplementation();
});

it('uploads once, shows the result after its steps, and leaves the camera beneath', async () => {
  const requests = answer(mushroom(4));
  await start();
  await pass(3400);
  expect(app.getPathname()).toBe('/identification-process');
  await pass(200);
  expect(address()).toBe('/mushroom-detail?id=4&referrer=identification');
  await pass(1000);
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  expect(store.getState().identification).toMatchObject({
    capturedImages: [],
    identificationResult: [{ id: 4 }],
  });
  expect(await goBack()).toBe(CAMERA);
  expect(await goBack()).toBe('/home');
});

const { ADD_PLANT, TUTORIAL } = IdentificationReferrer;
const { DISEASE, MUSHROOM } = IdentificationType;
const SEVERAL = 'Potential Results';
const NOTHING = 'No Identification Results';

it.each([
  {
    what: 'candidates',
    results: [mushroom(4), mushroom(5)],
    opens: CAMERA,
    below: '/home',
    says: SEVERAL,
  },
  {
    what: 'candidates without a camera beneath',
    results: [mushroom(4), mushroom(5)],
    from: '/home',
    referrer: ADD_PLANT,
    opens: CAMERA,
    below: '/home',
    says: SEVERAL,
  },
  {
    what: 'the best candidate in the tutorial',
    results: [mushroom(4), mushroom(5)],
    referrer: TUTORIAL,
    opens: '/mushroom-detail?id=4&referrer=tutorial',
  },
  {
    what: 'a result without a camera beneath',
    results: [mushroom(4)],
    from: '/home',
    referrer: ADD_PLANT,
    opens: '/mushroom-detail?id=4&referrer=identification',
    below: '/home',
  },
  {
    what: 'a disease beside an empty entry',
    type: DISEASE,
    results: [disease(4), null],
    opens: /disease-detail.*showWarningCard=true/,
    says: 'Rust',
  },
  {
    what: 'no disease',
    type: DISEASE,
    results: [null],
    opens: '/no-identification-result?identificationType=disease',
    says: NOTHING,
  },
  { what: 'no mushroom', results: [], opens: '/no-result', says: NOTHING },
  { what: 'a failure', results: ['not a mushroom'], opens: '/no-result', says: NOTHING },
])(
  'shows and says $what',
  async ({ results, opens, below = CAMERA, says = 'Chanterelle', type = MUSHROOM, ...way }) => {
    answer(...results);
    await start({ type, ...way });
    await pass(5000);
    expect(address()).toMatch(opens);
    expect(store.getState().identification.capturedImages).toEqual([]);
    expect(recorded.some(({ name }) => name === 'result_not_found')).toBe(says === NOTHING);
    expect(phone.announced).toEqual([says]);
    expect(await goBack()).toBe(below);
  },
);

it('keeps the outcome until it can be seen', async () => {
  answer();
  await start();
  act(() => router.navigate('/offline-blocker'));
  await pass(10_000);
  expect(app.getPathname()).toBe('/offline-blocker');
  expect(await goBack()).toBe('/identification-process');
  await pass(2000);
  expect(app.getPathname()).toBe('/no-result');
});

it('lets the photos go when the user leaves early', async () => {
  answer(mushroom(4));
  await start();
  expect(await goBack()).toBe(CAMERA);
  await pass(5000);
  expect(app.getPathname()).toBe(CAMERA);
  expect(store.getState().identification.capturedImages).toEqual([]);
});

it('does not wait for a photo that nobody took', async () => {
  const requests = answer();
  app = renderRouter(routes, { initialUrl: '/home' });
  act(() => openProcessing());
  await pass(0);
  expect(app.getPathname()).toBe('/home');
  expect(requests).toHaveLength(0);
});
