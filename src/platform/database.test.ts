import { goOffline, goOnline, onValue } from '@react-native-firebase/database';
import { watchChildren } from './database';

jest.mock('@react-native-firebase/database', () => ({
  connectDatabaseEmulator: jest.fn(),
  getDatabase: jest.fn(),
  goOffline: jest.fn(),
  goOnline: jest.fn(),
  onValue: jest.fn(),
  ref: jest.fn(),
}));
jest.useFakeTimers();

/** The first question is whether there is a connection. */
const [tellConnection] = jest.mocked(onValue).mock.calls.map(([, tell]) => tell);
const say = (tell: unknown, value: unknown) =>
  (tell as (snapshot: object) => void)({ val: () => value, forEach: () => {} });
const open = () => {
  watchChildren('chat', () => {});
  return jest.mocked(onValue).mock.lastCall?.[1];
};
const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
const connections = () => [goOffline, goOnline].map((call) => jest.mocked(call).mock.calls.length);

it('connects anew for a page that gets no answer, and at once after a dead spot', () => {
  say(tellConnection, true);
  say(open(), null);
  pass(60);
  expect(connections()).toEqual([0, 0]);

  open();
  pass(9);
  expect(connections()).toEqual([0, 0]);
  pass(1);
  expect(connections()).toEqual([1, 1]);

  pass(60);
  say(tellConnection, false);
  for (let seconds = 0; seconds < 30; seconds += 5) {
    open();
    expect(connections()).toEqual([2, 2]);
    pass(5);
  }
});
