import { phone, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { dispatch } from './app-store';
import { openMailAppForFeedback } from './feedback-mail';
import { setUserId } from './identity/user-slice';

beforeEach(() => {
  resetPhone();
  makeStore();
});

it('names the version and the user in the subject', async () => {
  await openMailAppForFeedback();
  dispatch(setUserId('u1'));
  await openMailAppForFeedback();
  expect(phone.mails.map(({ subject }) => subject)).toEqual([
    'Verdlet - v2.3.0 - Feedback',
    'Verdlet - v2.3.0 - User ID: u1 - Feedback',
  ]);
});

it('opens a mail address where there is no composer', async () => {
  phone.mailComposer = false;
  await openMailAppForFeedback();
  expect(phone.openedLinks).toEqual([
    expect.stringMatching(/^mailto:.+@.+\?subject=Verdlet%20-%20v2\.3\.0%20-%20Feedback$/),
  ]);
});
