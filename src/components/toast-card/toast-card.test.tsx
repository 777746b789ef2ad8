import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { ToastOptions } from '@/core/toast';
import { normalizedSizes } from '@/design-system/tokens';
import { phone, resetPhone } from '@/platform/testing/phone';
import { ToastCard, type ToastCardHandle } from './toast-card';

jest.useFakeTimers();

const SLIDE = 300;
const calls: string[] = [];
const card = createRef<ToastCardHandle>();

const show = (name: string, options: Partial<ToastOptions> = {}) =>
  card.current?.showToast({
    message: name,
    submitText: `undo ${name}`,
    onSubmit: () => calls.push(`undo ${name}`),
    onHide: () => calls.push(`hide ${name}`),
    ...options,
  });
const hide = () => card.current?.hideToast();
const wait = (ms: number) => jest.advanceTimersByTime(ms);
const slide = () => wait(SLIDE);
const press = (name: string) => fireEvent.press(screen.getByText(`undo ${name}`));
/** As React Native does it for a finger that lands where the card was, whatever has become of the card. */
const touchPlace = () => {
  if (screen.root.props.onStartShouldSetResponderCapture?.()) fireEvent(screen.root, 'responderGrant');
};

beforeEach(() => {
  calls.length = 0;
  resetPhone();
  render(<ToastCard ref={card} />);
});

type Case = { what: string; steps: (() => void)[]; calls: string[]; left: string | null };

it.each<Case>([
  {
    what: 'leaves by itself after five seconds',
    steps: [() => show('a'), () => wait(5000 + SLIDE)],
    calls: ['hide a'],
    left: null,
  },
  { what: 'stays until then', steps: [() => show('a'), () => wait(4900)], calls: [], left: 'a' },
  {
    what: 'stays for good without a timeout',
    steps: [() => show('a', { timeout: 0 }), () => wait(60_000)],
    calls: [],
    left: 'a',
  },
  {
    what: 'tells once, however often it is hidden',
    steps: [() => show('a'), hide, hide, slide, hide, slide],
    calls: ['hide a'],
    left: null,
  },
  { what: 'cannot be hidden before it is shown', steps: [hide, slide], calls: [], left: null },
  {
    what: 'is not told of hiding after its action',
    steps: [() => show('a'), () => press('a'), slide],
    calls: ['undo a'],
    left: null,
  },
  {
    what: 'takes its action once',
    steps: [() => show('a'), () => press('a'), () => press('a'), slide],
    calls: ['undo a'],
    left: null,
  },
  {
    what: 'takes its action while sliding out',
    steps: [() => show('a'), slide, hide, () => wait(100), () => press('a'), slide],
    calls: ['undo a'],
    left: null,
  },
  {
    what: 'takes its action where it was while sliding out',
    steps: [() => show('a'), slide, hide, () => wait(200), touchPlace, slide],
    calls: ['undo a'],
    left: null,
  },
  {
    what: 'is told when another takes its place',
    steps: [() => show('a'), () => wait(4000), () => show('b'), () => wait(4000)],
    calls: ['hide a'],
    left: 'b',
  },
  {
    what: 'has its own time when another was sliding out',
    steps: [() => show('a'), slide, hide, () => wait(100), () => show('b'), () => wait(4000)],
    calls: ['hide a'],
    left: 'b',
  },
  {
    what: 'stays when the action of the last one shows it',
    steps: [() => show('a', { onSubmit: () => show('b') }), () => press('a'), () => wait(1000)],
    calls: [],
    left: 'b',
  },
])('$what', ({ steps, calls: expected, left }) => {
  for (const step of steps) act(step);
  expect(calls).toEqual(expected);
  if (left) expect(screen.getByText(left)).toBeTruthy();
  else expect(screen.toJSON()).toBeNull();
});

it('shows an error at the top and without an action, whatever else is asked', () => {
  act(() => show('failed', { variant: 'error', position: 'bottom', padding: 128 }));
  expect(screen.queryByText('undo failed')).toBeNull();
  expect(screen.root).toHaveStyle({ top: normalizedSizes.size2 });
});

it('tells a screen reader of its action, and stays for as long as its user needs to press it', async () => {
  phone.timeToPress = 30_000;
  await act(async () => show('a'));
  act(() => wait(29_000));
  expect(screen.getByLabelText('a, undo a')).toBeOnTheScreen();
  await act(async () => show('b', { onSubmit: undefined }));
  act(() => wait(5000 + SLIDE));
  expect(screen.toJSON()).toBeNull();
});
