import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Sheet, type SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { PressShield } from './press-shield';

const sheet = createRef<SheetHandle>();

/** Whether the touch is kept from what lies there. */
function isShielded(pageX: number, pageY: number) {
  const touch = { nativeEvent: { pageX, pageY } };
  const isTaken: unknown = fireEvent(screen.getByText('Under all'), 'startShouldSetResponderCapture', touch);
  return isTaken === true;
}
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Page = () => null;
const Layout = () => (
  <PressShield>
    <SheetHost>
      <Text>Under all</Text>
      <Stack />
      <Sheet ref={sheet} isModal>
        <Text>Sheet</Text>
      </Sheet>
    </SheetHost>
  </PressShield>
);

beforeEach(() => void renderRouter({ _layout: Layout, index: Page, faq: Page }, { initialUrl: '/' }));
afterEach(() => void jest.useRealTimers());

it.each([
  { what: 'a page opens', change: () => router.push('/faq') },
  { what: 'a sheet opens', change: () => sheet.current?.show() },
])('the place of a press is shielded for half a second when $what', async ({ change }) => {
  expect(isShielded(100, 100)).toBe(false);
  await pass(100);
  expect(isShielded(100, 100)).toBe(false);
  act(change);
  expect(isShielded(300, 300)).toBe(false);
  expect(isShielded(110, 90)).toBe(true);
  await pass(500);
  expect(isShielded(100, 100)).toBe(false);
});

it('the shield lifts on a busy device, too, where its time is over as the page changes again', async () => {
  isShielded(100, 100);
  act(() => router.push('/faq'));
  expect(isShielded(100, 100)).toBe(true);
  // Nobody has had the time to look at the timers.
  jest.setSystemTime(Date.now() + 600);
  act(() => router.back());
  await pass(500);
  expect(isShielded(100, 100)).toBe(false);
});
