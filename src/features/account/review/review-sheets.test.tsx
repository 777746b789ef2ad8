/*
 * Plays both review sheets through `AccountSheets` and a real store, from the action that raises a
 * sheet to the state, events and opened links it leaves. The helpers at the top press stars and
 * buttons by their accessible names, and `events` reads what was logged.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { AccountSheets } from '@/shell/account-sheets';
import { makeStore } from '@/store/make-store';
import { showHelpReviewSheet, showUserReviewSheet } from './slice';

// All features come in one file, which takes its time.
jest.mock('@/shell/late-features', () => ({
  // Hands back the real component at once, by its exported name. The type names one sheet, but the
  // lookup serves the help sheet as well.
  lateComponent: (_: string, name: 'UserReviewSheet') => jest.requireActual('./review-sheets')[name],
}));

let store: ReturnType<typeof makeStore>;

// The sheets dispatch through the application's store helpers, and the tests read the outcome
// here, so both must reach this same store.
beforeEach(() => {
  resetPhone();
  store = makeStore();
  render(
    <Provider store={store}>
      <SheetHost>
        <AccountSheets />
      </SheetHost>
    </Provider>,
  );
});

// Only one test fakes the clock; undoing it here works even when that test fails.
afterEach(() => void jest.useRealTimers());

const askForStars = () => act(() => store.dispatch(showUserReviewSheet()));
const rate = (stars: number) => fireEvent.press(screen.getByLabelText(`${stars} / 5`));
const field = () => screen.getByLabelText(/^Sorry things/);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressBackdrop = () => fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));
/**
 * Puts name and parameters into one object. Comparing the whole list also catches an event too
 * many.
 */
const events = () => recorded.map(({ name, params }) => ({ name, ...params }));

it('asks who gives few stars what is wrong, and thanks them', async () => {
  askForStars();
  expect(screen.queryByRole('button')).toBeNull();
  rate(2);
  // The sheet's own text field is fetched when it is first drawn.
  await act(async () => {});
  // Two letters remain after trimming, one short of the required three.
  fireEvent.changeText(field(), ' no ');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.changeText(field(), ' too green ');
  // Five stars take the field away and three bring it back, which shows that the text outlives it.
  rate(5);
  rate(3);
  expect(field().props.value).toBe(' too green ');

  press('Submit');
  expect(screen.getByText(/Thank you/)).toBeTruthy();
  // 9 is the trimmed length; as typed, the text has 11 characters. The text itself is not in the
  // event.
  expect(events()).toEqual([{ name: 'user_review_feedback_submitted', rating: 3, feedback_length: 9 }]);
  press('Close');
  expect(screen.queryByText(/Thank you/)).toBeNull();
  expect(store.getState().review).toMatchObject({
    hasEngagedCustomReview: true,
    shouldShowUserReviewSheet: false,
  });
});

it('takes no star from a finger that was on its way to the page beneath', () => {
  jest.useFakeTimers();
  const rateAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    rate(3);
  };
  askForStars();
  // The layout event is sent by hand, as no real layout happens here. A press 500 milliseconds
  // later is ignored, while one at 1000 counts.
  fireEvent(screen.getByLabelText('3 / 5'), 'layout');
  rateAfter(500);
  expect(screen.queryByRole('button')).toBeNull();
  rateAfter(500);
  expect(screen.getByRole('button', { name: 'Submit' })).toBeOnTheScreen();
});

it('begins anew after it was closed without an answer', () => {
  askForStars();
  rate(5);
  pressBackdrop();
  // Closing without an answer isn't engagement, so the sheet may be raised again, and it starts
  // without stars.
  expect(store.getState().review.hasEngagedCustomReview).toBe(false);
  askForStars();
  expect(screen.queryByText('Yes!')).toBeNull();
});

// Both ways must end alike and differ only in `source`. Four stars are the lowest rating that
// offers the store.
it.each([
  {
    source: 'high_rating',
    answer: () => {
      askForStars();
      rate(4);
      press('Yes!');
    },
  },
  {
    source: 'help_sheet',
    answer: () => {
      act(() => store.dispatch(showHelpReviewSheet()));
      press('Help Verdlet');
    },
  },
])('leads to the store by way of $source', async ({ source, answer }) => {
  answer();
  // Lets the request for the store's page, which nobody awaits, settle before the links are read.
  await act(async () => {});
  expect(events()).toEqual([{ name: 'user_review_store_redirect', source }]);
  expect(phone.openedLinks).toEqual([expect.stringContaining('&showAllReviews=true')]);
  expect(store.getState().review).toMatchObject({
    hasEngagedCustomReview: true,
    shouldShowUserReviewSheet: false,
    shouldShowHelpReviewSheet: false,
  });
  expect(screen.queryByRole('button')).toBeNull();
});
