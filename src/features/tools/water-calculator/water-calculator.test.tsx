// Not the router's library, under which every animation is over at once.
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { answerWith, envelope } from '@/core/testing/server';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { useWaterCalculatorModal, WaterCalculatorModalProvider } from './modal-provider';
import { setWaterCalculatorPlant } from './slice';
import { WaterCalculator } from './water-calculator';

/**
 * Replaced before each test, so no plant or answer leaks from one to the next. It is kept at this
 * level because Home dispatches to it and tests read it directly.
 */
let store: ReturnType<typeof makeStore>;

/**
 * Stands in for a screen with two ways in: opening the calculator as it is, and choosing a plant
 * first.
 */
function Home() {
  const { openWaterCalculator } = useWaterCalculatorModal();
  const openForIvy = () => {
    // Has to come before the opening, which looks at the answers in the store to decide whether to
    // start from the beginning.
    store.dispatch(
      setWaterCalculatorPlant({ id: 7, name: 'Ivy', botanicalName: 'Hedera helix', images: [] }),
    );
    openWaterCalculator();
  };
  return (
    <>
      <Text onPress={openWaterCalculator}>Open</Text>
      <Text onPress={openForIvy}>Open for ivy</Text>
    </>
  );
}

/**
 * Advances the fake clock in slices of 50 ms, each in its own `act`, so React can render and run
 * effects between them and timers started by those effects still count. A duration that isn't a
 * multiple of 50 is rounded up.
 */
const wait = async (ms: number) => {
  for (let passed = 0; passed < ms; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
/**
 * Presses without letting any time pass, for tests that care about what happens in the middle of a
 * fade.
 */
const press = (name: string) => fireEvent.press(screen.getByText(name));
/**
 * Presses buttons one after another, as an unhurried user would. The 800 ms outlast a full change
 * of step, 350 ms out and 350 ms in, so the next press meets a settled screen.
 */
const goOn = async (...buttons: string[]) => {
  for (const name of buttons) {
    press(name);
    await wait(800);
  }
};
/**
 * The steps that were arrived at, in order, as a string of digits read from the logged events.
 * Going to step 1, on to 2 and back to 1 gives "121"; other events add nothing.
 */
const moves = () => recorded.flatMap(({ name }) => /^btn_wc_step_(\d)/.exec(name)?.[1] ?? []).join('');

/**
 * Renders the app around the calculator, opens it and returns the list of requests, which goes on
 * filling as the test proceeds. `result` is what the server answers as the amount.
 */
async function open({ result = 250.9 as unknown } = {}) {
  // One credit, so that the calculator may be opened.
  const credits = [{ creditType: 'WATER_CALCULATOR', balance: 1, lastBalanceRefillDate: '' }];
  const requests = answerWith({
    '/user/credit': { body: envelope({ credits }) },
    '/water-calculator': { body: envelope({ result }) },
  });
  render(
    <Provider store={store}>
      <SheetHost>
        <WaterCalculatorModalProvider Calculator={WaterCalculator}>
          <Home />
        </WaterCalculatorModalProvider>
      </SheetHost>
    </Provider>,
  );
  await goOn('Open');
  return requests;
}

// The fake timers must be in place before anything renders, as fades and gathered presses are
// measured against them.
beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  store = makeStore();
});

// Goes through the whole quiz once, from the first answer to a reopened calculator that starts
// from the beginning.
it('sends what was shown and shows the amount in either unit', async () => {
  // Without a temperature unit the phone isn't taken for a Celsius one, so Fahrenheit and inches
  // come first.
  phone.locale = { ...phone.locale, temperatureUnit: null };
  const requests = await open();
  await goOn("Let's Start", 'Outdoor Area', 'Next', "I don't know", '°C', '°F', 'Next', 'Next');
  // Opening the calculator makes requests of its own, so the one with the answers is picked by its
  // method.
  const sent = requests.find(({ method }) => method === 'POST');
  expect(JSON.parse((await sent?.body) ?? '')).toEqual({
    humidity: 40,
    isIndoor: false,
    potDiameter: 11,
    temperature: 50,
  });
  expect(moves()).toBe('12345');

  // The server's 250.9 is rounded down.
  expect(screen.getByText('250ml')).toBeOnTheScreen();
  await goOn('OZ');
  expect(screen.getByText('8oz')).toBeOnTheScreen();
  await goOn('ML');
  // Not 250 again: the way back starts from the rounded 8 ounces.
  expect(screen.getByText('237ml')).toBeOnTheScreen();
  await goOn('Great!');
  expect(store.getState().waterCalculator.calculationInfo).toBeNull();
  await goOn('Open');
  expect(screen.getByText("Let's Start")).toBeOnTheScreen();
});

// The two mixed cases, where temperature and pot are measured in different systems. The diameter
// has to follow the temperature: 11 inches are sent as 28 beside °C, and the centimetre slider's
// middle is sent as 11 beside °F.
it.each([
  { temperature: '°C', pot: 'IN', sent: { temperature: 18, potDiameter: 28 } },
  { temperature: '°F', pot: 'CM', sent: { temperature: 50, potDiameter: 11 } },
])('sends a pot in $pot in the system of a temperature in $temperature', async (row) => {
  phone.locale = { ...phone.locale, temperatureUnit: null };
  const requests = await open();
  await goOn("Let's Start", 'Next', 'Next', row.temperature, 'Next', row.pot, 'Next');
  const sent = requests.find(({ method }) => method === 'POST');
  expect(JSON.parse((await sent?.body) ?? '')).toMatchObject(row.sent);
});

// The first press moves at once, and one made during the fade is held back and then carried out.
// At the last step such a held press is dropped, because there it would close the sheet over the
// amount.
it('gathers quick presses into one more step, and never closes an amount with them', async () => {
  await open();
  await goOn("Let's Start");
  press('Next');
  await wait(100);
  press('Next');
  // Together with the 100 ms before, this makes 350, just enough for the first fade-out to end.
  // The second press hasn't led anywhere yet.
  await wait(250);
  expect(moves()).toBe('12');
  await wait(600);
  expect(moves()).toBe('123');

  await goOn('Next');
  press('Next');
  await wait(300);
  // Made while the pot question is still fading out, so it comes due when the amount is already
  // the current step.
  press('Next');
  await wait(1000);
  expect(moves()).toBe('12345');
  expect(screen.getByText('250ml')).toBeOnTheScreen();
});

// Both ways of closing drop a press that is still waiting, but they differ in what is kept: the
// close control ends the quiz, whereas the backdrop leaves it at the question that was open.
it.each([
  {
    how: 'the close control',
    close: () => fireEvent.press(screen.getByLabelText('Close')),
    opens: "Let's Start",
  },
  {
    how: 'the backdrop',
    close: () => fireEvent.press(screen.getByLabelText('Bottom sheet backdrop')),
    opens: /humidity/,
  },
])('forgets a waiting press when closed by $how', async ({ close, opens }) => {
  await open();
  await goOn("Let's Start");
  press('Next');
  // Short of the 350 ms fade, so the next press is held back; the 200 ms after it let step 2
  // arrive before the sheet closes.
  await wait(300);
  press('Next');
  await wait(200);
  close();
  await wait(1000);
  await goOn('Open');
  expect(screen.getByText(opens)).toBeOnTheScreen();
  // No step 3, neither while the sheet was closed nor after it was opened again.
  expect(moves()).toBe('12');
});

// Choosing a plant discards a half-finished quiz, and an amount that was read isn't shown again
// even when the sheet was left by the backdrop.
it('starts anew for another plant, and once an amount was read', async () => {
  const requests = await open();
  const leave = async () => {
    fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));
    await wait(1000);
  };
  // Stops at the pot question, one step before anything is sent.
  await goOn("Let's Start", 'Next', 'Next', 'Next');
  await leave();
  await goOn('Open for ivy', "Let's Start", 'Next', 'Next', 'Next', 'Next');
  expect(screen.getByText('250ml')).toBeOnTheScreen();
  await leave();
  await goOn('Open for ivy');
  expect(screen.getByText("Let's Start")).toBeOnTheScreen();
  // The one request comes from the second visit; the first was left too early and the third has
  // only just begun.
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

// At 200 ms the move to step 3 is still fading out, so step 2 is the current one and Back aims at
// step 1. The newer move outdates the older, which then never arrives.
it('takes Back in place of a move that has not been seen yet', async () => {
  await open();
  await goOn("Let's Start", 'Next');
  press('Next');
  await wait(200);
  await goOn('Back');
  expect(moves()).toBe('121');
});

// 0.7 is rounded down to 0, which is treated as no amount at all, so the sheet closes by itself
// and the quiz is over.
it('closes without an amount, and starts anew', async () => {
  await open({ result: 0.7 });
  await goOn("Let's Start", 'Next', 'Next', 'Next', 'Next');
  expect(screen.queryByText('Great!')).toBeNull();
  expect(store.getState().waterCalculator.calculationInfo).toBeNull();
  await goOn('Open');
  expect(screen.getByText("Let's Start")).toBeOnTheScreen();
});
