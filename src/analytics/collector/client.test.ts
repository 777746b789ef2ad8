/*
 * Tests the client with fetch, the timers and `console.error` replaced, so that posts, waits and
 * reports can be counted exactly. The id is shared by all clients of the module and therefore
 * outlives a single test.
 */
import { settings } from '@/platform/settings';
import { TallixAnalytics } from './client';

const post = jest.fn();
const errors = jest.spyOn(console, 'error');
const makeClient = () => new TallixAnalytics({ app: 'VERDLET', platform: 'mobile' });
const answer = (status: number, body = '') => new Response(body, { status });

beforeEach(() => {
  jest.useFakeTimers();
  // Each call gets a new Response, because a body can be read only once.
  post.mockReset().mockImplementation(async () => answer(200));
  jest.spyOn(globalThis, 'fetch').mockImplementation(post);
  errors.mockReset().mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

it('posts a checked event under the id of this start', async () => {
  await makeClient().sendEvent({ eventName: 'splash_done', user_id: null, extra: 1 });
  await makeClient().sendEvent({ eventName: 'js_first_open' });
  const id = TallixAnalytics.getGlobalTallixId();
  // The 4 is the version digit, and the group after it starts with 8, 9, a or b.
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(post).toHaveBeenCalledWith(
    `${settings.collectorUrl}/event`,
    expect.objectContaining({ method: 'POST', headers: expect.objectContaining({ 'x-app': 'VERDLET' }) }),
  );
  // Strict equality shows that `extra` is gone while a null `user_id` stays, and that both clients
  // send the same id.
  expect(post.mock.calls.map(([, { body }]) => JSON.parse(body))).toStrictEqual([
    { eventName: 'splash_done', user_id: null, tallix_id: id },
    { eventName: 'js_first_open', tallix_id: id },
  ]);

  TallixAnalytics.clearGlobalTallixId();
  expect(makeClient().getTallixId()).not.toBe(id);
});

// Six answers are one first attempt and five retries, with waits of 1 to 5 seconds. A 400 is final
// at once.
it.each([
  { answers: [503, 200], seconds: [1], reported: false },
  { answers: [500, 501, 502, 503, 429, 500], seconds: [1, 2, 3, 4, 5], reported: true },
  { answers: [400], seconds: [], reported: true },
])('answers $answers: asks again after $seconds s', async ({ answers, seconds, reported }) => {
  for (const status of answers) post.mockResolvedValueOnce(answer(status, '{"why":"busy"}'));
  await makeClient().sendEvent({ eventName: 'splash_done' });
  for (const [retry, wait] of seconds.entries()) {
    // Stops one millisecond short of the wait to prove that nothing is sent early; the next
    // millisecond sends the retry.
    await jest.advanceTimersByTimeAsync(wait * 1000 - 1);
    expect(post).toHaveBeenCalledTimes(retry + 1);
    await jest.advanceTimersByTimeAsync(1);
  }
  // A further minute shows that no retry is left over.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(post).toHaveBeenCalledTimes(answers.length);
  expect(errors.mock.calls).toEqual(
    reported
      ? [
          ['Error Analytic Response Status', answers.at(-1)],
          ['Error Analytic Response Data', '{"why":"busy"}'],
        ]
      : [],
  );
});

it('reports what it cannot send, and never fails', async () => {
  const client = makeClient();
  const offline = new TypeError('Network request failed');
  post.mockRejectedValue(offline);
  await client.sendEvent({ eventName: 'splash_done' });
  await jest.runAllTimersAsync();
  // A request that fails without any answer is not repeated, unlike one answered with 503.
  expect(post).toHaveBeenCalledTimes(1);
  expect(errors).toHaveBeenLastCalledWith('Error', offline);

  await client.sendEvent({ eventName: 'unheard_of' });
  expect(errors).toHaveBeenLastCalledWith('Error', expect.stringContaining('eventName'));

  // Disposing clears both the schema and the application, so there is no catalogue left to check
  // against.
  client.dispose();
  await client.sendEvent({ eventName: 'splash_done' });
  expect(errors).toHaveBeenLastCalledWith('Error', expect.any(Error));

  errors.mockClear();
  client.pauseEventSending = true;
  // A paused client does not even check the event, so a wrong name goes unreported.
  await client.sendEvent({ eventName: 'unheard_of' });
  expect(errors).not.toHaveBeenCalled();
  expect(post).toHaveBeenCalledTimes(1);
});

it('knows a returning visitor of a web page by the cookie', () => {
  // On this plain object an assignment replaces the whole string, so the attributes can be read
  // back, which a browser would not allow.
  const page = { cookie: '' };
  Object.assign(globalThis, { document: page });
  try {
    const client = new TallixAnalytics({ app: 'VERDLET', platform: 'web', cookieDomain: 'verdlet.app' });
    const id = client.getWebUUID();
    expect(page.cookie).toMatch(
      new RegExp(`^tallix_uuid=${id};path=/;expires=.* GMT;SameSite=Lax;Secure;domain=\\.verdlet\\.app$`),
    );
    // The cookie is found although it comes second and follows a space.
    page.cookie = 'other=1; tallix_uuid=visitor-7';
    expect(client.getWebUUID()).toBe('visitor-7');
  } finally {
    // Removed even after a failure, since the client takes the presence of `document` for a web
    // page.
    Reflect.deleteProperty(globalThis, 'document');
  }
});
