/*
 * Runs the interview sheet against a real store and a simulated phone, and checks what is shown,
 * logged and opened. Requests reach the sheet in two ways: by the arrival on `/home`, and by
 * setting the flag directly through `ask`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { incrementRunCount, setCurrentPathname, setShowInterviewPopup } from '@/analytics/slice';
import { SheetHost } from '@/components/sheet/sheet-host';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { UserInterviewSheet } from './user-interview-sheet';

let store: ReturnType<typeof makeStore>;

/**
 * The configuration must be in the store before the path changes, since the arrival on `/home`
 * makes the sheet decide at once. Only run 1 is listed.
 */
async function openHome(interviewLink: string) {
  const { values } = store.getState().remoteConfig;
  store.dispatch(setRemoteConfig({ ...values, userInterviewConfig: { sessions: [1], interviewLink } }));
  render(
    <Provider store={store}>
      <SheetHost>
        <UserInterviewSheet />
      </SheetHost>
    </Provider>,
  );
  await act(async () => store.dispatch(setCurrentPathname('/home')));
}
/**
 * The async `act` lets the effects that follow the dispatch finish before the test goes on.
 */
const ask = () => act(async () => store.dispatch(setShowInterviewPopup(true)));
const events = () => recorded.filter(({ sink }) => sink === 'analytics').map(({ name }) => name);

// A fresh store for each test keeps an earlier acceptance from silencing the next invitation. The
// count is raised here because the sheet compares it with the listed runs.
beforeEach(() => {
  resetPhone();
  store = makeStore();
  store.dispatch(incrementRunCount());
});

// Closing by the backdrop isn't an acceptance, so the second request shows the sheet again; the
// third, after the button was pressed, shows nothing. That makes two displays and one click in the
// log. The blanks around the link check that it is trimmed.
it('invites in a listed run until the user accepts, and opens the page', async () => {
  await openHome(' https://verdlet.app/interview ');
  fireEvent.press(await screen.findByLabelText('Bottom sheet backdrop'));
  expect(screen.queryByText('Join the Interview')).toBeNull();

  await ask();
  await act(async () => void fireEvent.press(await screen.findByText('Join the Interview')));
  expect(phone.openedLinks).toEqual(['https://verdlet.app/interview']);

  await ask();
  expect(screen.queryByText('Join the Interview')).toBeNull();
  expect(events()).toEqual([
    'interview_popup_displayed',
    'interview_popup_displayed',
    'interview_cta_clicked',
  ]);
});

// A link of one blank is trimmed to nothing, and run 2 isn't in `[1]`. Either way the flag must
// end up false though no sheet appeared.
it.each([
  { situation: 'without an address', runs: 1, link: ' ' },
  { situation: 'in a run that is not listed', runs: 2, link: 'https://verdlet.app/interview' },
])('uses the request up $situation', async ({ runs, link }) => {
  if (runs === 2) store.dispatch(incrementRunCount());
  await openHome(link);
  expect(screen.queryByText('Join the Interview')).toBeNull();
  expect(events()).toEqual([]);
  expect(store.getState().analytics.showInterviewPopup).toBe(false);
});
