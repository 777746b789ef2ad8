/**
 * Runs the recorder in a faked browser whose storage, network, ids and clock the tests control.
 * Each `openPage` loads the module anew, while `stored` outlives the page. The globals must be in
 * place first, as the recorder reads the storage and adds its listeners while it loads.
 */
const stored = new Map<string, string>();
const listeners: Record<string, () => void> = {};
const fetchMock = jest.fn();
let received: { id: string; name: string }[] = [];

/** A page with the recorder in it, as a browser loads it. */
function openPage(): typeof import('./recorder') {
  let recorder: typeof import('./recorder') | undefined;
  // The queue and its timer are module variables, so a second page needs its own copy of them.
  jest.isolateModules(() => {
    recorder = require('./recorder');
  });
  return recorder!;
}

const names = () => received.map(({ name }) => name);

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
  received = [];
  let lastId = 0;
  Object.assign(globalThis, {
    localStorage: {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, text: string) => stored.set(key, text),
    },
    navigator: { onLine: true, sendBeacon: () => false },
    crypto: { randomUUID: () => `id-${++lastId}` },
    addEventListener: (name: string, listener: () => void) => {
      // Keeps one listener for a name, so the page opened last replaces the one before.
      listeners[name] = listener;
    },
    fetch: fetchMock,
  });
  fetchMock.mockReset().mockImplementation(deliver);
});

async function deliver(_address: string, { body }: { body: string }) {
  received.push(...JSON.parse(body));
  return { ok: true };
}

it('keeps the order of events that come while others are on their way', async () => {
  const { record } = openPage();
  let answer = (_response: { ok: boolean }) => {};
  // The first request stays open until the test calls `answer`.
  fetchMock.mockImplementationOnce((_address, { body }) => {
    received.push(...JSON.parse(body));
    return new Promise((resolve) => {
      answer = resolve;
    });
  });
  record('analytics', 'first');
  await jest.advanceTimersByTimeAsync(1000);
  record('push', 'second');
  record('analytics', 'third');
  await jest.advanceTimersByTimeAsync(1000);
  // The timer for the later events has fired by now, but the recorder sends nothing while a
  // request is open.
  expect(names()).toEqual(['first']);
  answer({ ok: true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(names()).toEqual(['first', 'second', 'third']);
});

it('keeps events while offline and delivers them afterwards', async () => {
  const { record } = openPage();
  Object.assign(navigator, { onLine: false });
  record('analytics', 'first');
  record('analytics', 'second');
  // Offline, the attempt after 200 ms only stores the events and sets no new timer; the `online`
  // listener starts the next one.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(names()).toEqual([]);
  Object.assign(navigator, { onLine: true });
  listeners.online?.();
  await jest.advanceTimersByTimeAsync(10);
  expect(names()).toEqual(['first', 'second']);
});

it.each([
  { closed: 'before anything was sent', after: 0 },
  { closed: 'after the connection was lost', after: 300 },
])('delivers on the next page what one closed $closed left behind, under the same ids', async ({ after }) => {
  // With 0 ms the request is never made, as the recorder waits 200, and `pagehide` alone stores
  // the event. With 300 ms the request has failed and a retry is due 5 seconds later.
  fetchMock.mockRejectedValueOnce(new Error('The connection was lost'));
  openPage().record('analytics', 'first');
  await jest.advanceTimersByTimeAsync(after);
  listeners.pagehide?.();
  // A closed page runs no timers; left on, its copy would send as well.
  jest.clearAllTimers();
  // The reset also drops a rejection that was not used up, which would otherwise hit the second
  // page.
  fetchMock.mockReset().mockImplementation(deliver);
  openPage().record('analytics', 'second');
  // The stored event sets a timer of 1000 ms on loading, and the new one joins it, so both leave
  // in one request.
  await jest.advanceTimersByTimeAsync(2000);
  expect(received).toMatchObject([
    { id: 'id-1', name: 'first' },
    { id: 'id-2', name: 'second' },
  ]);
});
