import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { getDeveloperLog } from '@/core/developer-log';
import { setUserId } from '@/core/identity/user-slice';
import { setRemoteConfig } from '@/core/remote-config/slice';
import * as identity from '@/platform/identity';
import { keyValueStore } from '@/platform/key-value-store';
import { phone, resetPhone } from '@/platform/testing/phone';
import { persistor } from '@/store';
import { makeStore } from '@/store/make-store';
import { DataTool } from './data-tool';
import { recordTraffic } from './record-traffic';
import { useBugBubble } from './use-bug-bubble';

beforeEach(resetPhone);
afterEach(() => jest.restoreAllMocks());

it.each([
  { isActive: true, ids: ['daisy'], shown: true },
  { isActive: true, ids: ['rose'], shown: false },
  { isActive: true, ids: [], shown: false },
  { isActive: false, ids: ['daisy'], shown: false },
])('shows daisy the overlay: $shown (active: $isActive, for $ids)', ({ isActive, ids, shown }) => {
  const store = makeStore();
  const { result } = renderHook(useBugBubble);
  act(() => {
    const { values } = store.getState().remoteConfig;
    const bugBubbleManager = { isActive, allowedDebugUserIds: ids };
    store.dispatch(setRemoteConfig({ ...values, bugBubbleManager }));
  });
  expect(result.current.showBugBubble).toBe(false);
  act(() => store.dispatch(setUserId('daisy')));
  expect(result.current.showBugBubble).toBe(shown);
});

it('records console lines as a tester can read them', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const stop = recordTraffic({ network: false, console: true });
  const loop: { self?: unknown } = {};
  loop.self = loop;
  console.warn('Refused:', [{ path: ['plantTools'] }], new Error('Too old'), null, loop);
  stop();
  jest.runAllTimers();
  expect(getDeveloperLog().at(-1)?.name).toBe('Refused: [{"path":["plantTools"]}] Error: Too old null {…}');
  jest.useRealTimers();
});

describe('wiping the stored data', () => {
  async function press(button: 'Cancel' | 'destructive') {
    render(<DataTool />);
    fireEvent.press(screen.getByRole('button'));
    const { buttons } = phone.alerts[0]!;
    await act(async () =>
      buttons.find(({ text, style }) => text === button || style === button)?.onPress?.(),
    );
  }
  beforeEach(() => keyValueStore.set('note', 'water the fern'));

  it('leaves nothing behind', async () => {
    await press('destructive');
    expect(keyValueStore.getString('note')).toBeUndefined();
    expect(phone.alerts[1]?.title).toBe('Success');
  });

  it('needs to be confirmed', async () => {
    await press('Cancel');
    expect(keyValueStore.getString('note')).toBe('water the fern');
    expect(phone.alerts).toHaveLength(1);
  });

  it('stops at the first step that fails, and says so', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(persistor, 'purge').mockResolvedValue(undefined);
    jest.spyOn(identity, 'signOut').mockRejectedValue(new Error('No connection'));
    await press('destructive');
    expect(keyValueStore.getString('note')).toBe('water the fern');
    expect(phone.alerts[1]?.title).toBe('Error');
  });
});
