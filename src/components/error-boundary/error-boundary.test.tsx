/*
 * Checks what the error screen reports and which mail it opens. Both are read from the recording
 * phone of the test platform.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { ErrorBoundary } from './error-boundary';

/**
 * Filters on the crash sink, while logged below picks analytics events by name.
 */
const reports = () => recorded.filter(({ sink }) => sink === 'crash');
const logged = () => recorded.filter(({ name }) => name === 'js_error').map(({ params }) => params);

beforeEach(() => {
  resetPhone();
  // The mail address is read from the store, so one must exist before a press.
  makeStore();
});

test('reports each error once, cut to what analytics takes', () => {
  // Drawing the same object twice gives one report. An empty message, an object without a message
  // and no error at all add three more, which makes four. The 150 characters arrive as 100, and
  // the empty message stays empty rather than becoming the fallback text.
  const long = new Error('x'.repeat(150));
  const { rerender } = render(<ErrorBoundary error={long} />);
  rerender(<ErrorBoundary error={long} />);
  expect(reports()).toHaveLength(1);
  rerender(<ErrorBoundary error={new Error('')} />);
  rerender(<ErrorBoundary error={{}} />);
  rerender(<ErrorBoundary />);

  expect(reports()).toHaveLength(4);
  expect(logged()).toEqual([
    { info: 'x'.repeat(100) },
    { info: '' },
    { info: 'No error message' },
    { info: 'No error message' },
  ]);
});

test('offers a mail to the contact address with subject and body filled in', () => {
  render(<ErrorBoundary error={new Error('broken')} />);
  fireEvent.press(screen.getByRole('button', { name: 'Send Mail' }));
  // For a mailto link the URL's pathname is the address and its search part holds subject and
  // body.
  const address = new URL(phone.openedLinks[0]!);
  expect(address.pathname).toMatch(/^\S+@\S+$/);
  expect(address.search).toBe(
    '?subject=Bug%20Report&body=Please%20describe%20below%20the%20bug%20you%20encountered.',
  );
});
