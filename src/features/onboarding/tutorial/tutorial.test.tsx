import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { CoverablePages } from '@/components/sheet/coverable-pages';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { setTutorialState } from './slice';
import { TutorialOverlay } from './tutorial-overlay';
import { TutorialStep1 } from './tutorial-step1';
import { TutorialStep2 } from './tutorial-step2';

let store: ReturnType<typeof makeStore>;
const Screen = () => null;

function openHome() {
  // The overlay logs its entry event and fades in only once the state is `started`. Home would set
  // this, but here it is an empty screen.
  store.dispatch(setTutorialState('started'));
  return renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <CoverablePages>
            <Stack />
            <TutorialOverlay />
          </CoverablePages>
        </Provider>
      ),
      '(tabs)/home': Screen,
      '(tutorial)/_layout': () => <Stack />,
      '(tutorial)/tutorial-step-1': TutorialStep1,
      '(tutorial)/tutorial-step-2': TutorialStep2,
      'identification-camera': Screen,
      'plant-detail': Screen,
    },
    { initialUrl: '/home' },
  );
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const events = () =>
  recorded
    .splice(0)
    .filter(({ sink }) => sink === 'analytics')
    .map(({ name }) => name);

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  store = makeStore();
});
afterEach(() => jest.useRealTimers());

it('leads from home to the example plant, once', async () => {
  const { getPathname, getSearchParams } = openHome();
  press('Identify your plant!');
  // Lets the navigation and the sheet settle before its buttons are looked up.
  await pass(0);
  press('Try with an example');
  press('Take a Photo');
  expect(getPathname()).toBe('/tutorial-step-2');
  // Each step's timer is set by an effect after the previous step has rendered, so time passes in
  // separate turns. Four timers of 2000 ms make 8000: at 7999 the process screen is still there,
  // and the last millisecond brings the plant.
  for (const milliseconds of [2000, 2000, 2000, 1999]) await pass(milliseconds);
  expect(getPathname()).toBe('/tutorial-step-2');
  await pass(1);
  // The id is passed as a number but comes back from the URL as a string.
  expect([getPathname(), getSearchParams()]).toEqual(['/plant-detail', { id: '789', referrer: 'tutorial' }]);

  act(() => router.back());
  expect(getPathname()).toBe('/home');
  expect(screen.queryByText('Identify your plant!')).toBeNull();
  // Gives any leftover timer the chance to fire; the exact list below would then show a second
  // completion.
  await pass(20_000);
  expect(events()).toEqual([
    'lnd_tutorial_entry',
    'lnd_tutorial_prepared_plant_shown',
    'lnd_tutorial_try_example_tapped',
    'tutorial_dummy_process_start',
    'dummy_process_requested',
    'tutorial_dummy_process_complete',
  ]);
});

it.each([
  { way: 'Close', leadsTo: '/home' },
  { way: 'Identify my real plant', leadsTo: '/identification-camera' },
])('is over with "$way"', async ({ way, leadsTo }) => {
  const { getPathname } = openHome();
  press('Identify your plant!');
  await pass(0);
  // More than one button may match the name, so the first is taken.
  fireEvent.press(screen.getAllByRole('button', { name: way })[0]!);
  expect(getPathname()).toBe(leadsTo);
  expect(store.getState().tutorial.tutorialState).toBe('completed');
});
