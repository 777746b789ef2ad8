/*
 * Renders the switch and the sheet together on a fresh store with one plant, and goes through the
 * flow by pressing what is on the screen. Every test starts with planVacation(), which stops at
 * the finished preview, and then leaves by a different road: sharing, a failed share, or closing.
 * The store, the logged events and the phone's records tell what came of it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { registerToast } from '@/core/toast';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import * as sharing from '@/platform/testing/share';
import { makeStore } from '@/store/make-store';
import type { ReminderWithPeriod } from '../schemas';
import { setReminders } from '../slice';
import { VacationModeModal } from './vacation-mode-modal';
import { VacationModeSwitch } from './vacation-mode-switch';

/**
 * Every second day from March 10 gives the 10th, 12th, 14th, 16th, 18th and 20th, so a vacation
 * from the 17th to the 20th holds two waterings.
 */
const watering = {
  plantId: 'Fern',
  reminderType: 'watering',
  createdAt: '2025-03-10T09:00:00Z',
  repeatInterval: { interval: 2, intervalType: 'days' },
} as ReminderWithPeriod;

let store: ReturnType<typeof makeStore>;
const sheet = createRef<SheetHandle>();
const toasts: string[] = [];
const reminders = () => store.getState().reminders;
/**
 * The async act also waits for promises that the press sets off, such as those of printing and
 * sharing.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));
/**
 * The async variant lets promises settle between timers, which the plain one would not.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** Far enough apart not to count for a double tap. */
const next = async (name = 'Next') => {
  await pass(400);
  await press(name);
};
/**
 * Keeps the order and any repeats, so comparing with a list also proves that each change was
 * logged once.
 */
const modeEvents = () =>
  recorded.filter(({ name }) => name === 'btn_vacation_mode').map(({ params }) => params?.new_state);

// The clock is set before rendering, so that "17" and "20" are days of March 2025 that are still
// to come. The plant and its reminder must also be stored by then.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2025-03-14T09:00') });
  resetPhone();
  toasts.length = 0;
  registerToast({ show: ({ message }) => toasts.push(message), hide() {} });
  store = makeStore();
  store.dispatch(setAllGardenPlants([gardenPlant('Fern')]));
  store.dispatch(setReminders([{ plantId: 'Fern', reminders: [watering] }]));
  render(
    <Provider store={store}>
      <SheetHost>
        <VacationModeSwitch onPlan={() => sheet.current?.show()} />
        <VacationModeModal sheetRef={sheet} />
      </SheetHost>
    </Provider>,
  );
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
  registerToast(null);
});

/**
 * The 20th alone leaves the range open. The 17th, pressed second but earlier, becomes the start,
 * so the range runs from March 17 to March 20.
 */
async function planVacation() {
  await press('Vacation Mode');
  await next('Try it Now!');
  fireEvent.press(screen.getByText('20'));
  expect(screen.getByLabelText('Next')).toBeDisabled();
  fireEvent.press(screen.getByText('17'));
  await next();
  // During the wait the footer is empty. The 2000 ms that follow match the wait of step 2.
  expect(screen.queryByLabelText('Next')).toBeNull();
  await pass(2000);
}

it('leads from the days to the shared schedule, and asks before it is turned off', async () => {
  await planVacation();
  // The total is the distance between the two days, 20 - 17 = 3, and not the four dates they span.
  expect(screen.getByText('Total Days: 3')).toBeTruthy();
  expect(reminders().isVacationModeEnabled).toBe(false);
  await next();
  expect(reminders().isVacationModeEnabled).toBe(true);

  // The second half of a double tap.
  await press('Got it!');
  // Had "Got it!" counted, the sheet would be gone and there would be no "Share" to press.
  await next('Share');
  expect(phone.printed[0]?.match(/March \d+/g)).toEqual(['March 18', 'March 20']);
  // The document itself, not the preview's copy.
  expect(phone.printed[0]).toContain('width=device-width');
  expect(phone.shared).toHaveLength(1);
  expect(screen.queryByLabelText('Share')).toBeNull();

  await press('Vacation Mode');
  const [alert] = phone.alerts;
  expect(alert?.message).toContain('ends Mar 20, 2025.');
  // The second button is the one that turns the mode off; the first cancels.
  act(() => alert?.buttons[1]?.onPress?.());
  expect(reminders()).toMatchObject({
    isVacationModeEnabled: false,
    selectedDateRangeForVacationMode: null,
    isVacationWelcomeStepShown: true,
  });
  expect(modeEvents()).toEqual(['on', 'off']);
});

// Printing still works here and sharing alone is refused, so the failure comes after the file has
// been made. The silenced console.error is the one that reports it.
it('stays where it is when the schedule cannot be shared', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(sharing, 'shareFile').mockRejectedValue(new Error('no room'));
  await planVacation();
  await next();
  await next('Share');
  expect(toasts).toEqual(['Something went wrong. Please try again.']);
  expect(screen.getByLabelText('Share')).toBeEnabled();
  expect(recorded.some(({ name }) => name === 'vacation_mode_pdf_shared')).toBe(false);
});

// Leaves from the schedule, once by the backdrop and once by the close button. Neither goes
// through step 2's "Next", which is what turns the mode on.
it('begins with the days again, by whatever road it was left', async () => {
  await planVacation();
  await press('Bottom sheet backdrop');
  await press('Vacation Mode');
  expect(screen.getByText('Choose how long you’ll be away')).toBeTruthy();
  // The range of the last time still stands.
  await next();
  await press('Close');
  expect(reminders().isVacationModeEnabled).toBe(false);
});
