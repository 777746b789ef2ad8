/*
 * Sends events through a real collector client for each sibling application and looks at the
 * request handed to a mocked fetch. An accepted event shows its payload after parsing; a refused
 * one makes no request and leaves an error in the console. Two tables cover chosen cases, and the
 * later tests take the shared events, the catalogues as a whole and a client that is disposed of
 * midway.
 */
import { AppsEnum, TallixAnalytics } from '../collector/client';
import { CommonEventsEnum } from '../common-events';
import * as a from './sibling-a';
import * as b from './sibling-b';
import * as d from './sibling-d';
import * as e from './sibling-e';
import * as f from './sibling-f';
import * as g from './sibling-g';
import * as h from './sibling-h';
import * as i from './sibling-i';
import * as j from './sibling-j';
import * as k from './sibling-k';
import * as n from './sibling-n';
import * as o from './sibling-o';

type App = keyof typeof AppsEnum;
const post = jest.fn();
const errors = jest.spyOn(console, 'error');

beforeEach(() => {
  // A new Response for each call, since a body can be read only once.
  post.mockReset().mockImplementation(async () => new Response());
  jest.spyOn(globalThis, 'fetch').mockImplementation(post);
  errors.mockReset().mockImplementation(() => {});
});

/** What reaches the collector; undefined when the event is refused. */
async function send(app: App, eventName: string, event_params?: unknown) {
  // Clears earlier calls but keeps the implementation, so that the destructuring below finds the
  // call of this event.
  post.mockClear();
  await new TallixAnalytics({ app, platform: 'mobile' }).sendEvent({ eventName, event_params });
  if (!post.mock.calls.length) return undefined;
  const [[, { headers, body }]] = post.mock.calls;
  expect(headers['x-app']).toBe(app);
  return JSON.parse(body);
}

const step = (name: string | number) => `custom_first_open_funnel_step_${name}`;

// The fourth entry is what should arrive, given where it differs from the params. Keys that the
// event's schema does not know are dropped: "btn_preview_image" keeps current_url and loses
// previous_url. Odd spellings are part of the names: "btn_delete_acount" passes here, while
// "btn_delete_account" is refused in the next table.
it.each<[app: App, eventName: string, params: unknown, sent?: unknown]>([
  ['SIBLING_A', 'btn_send', { is_search_enabled: true, is_image_enabled: 'false' }],
  ['SIBLING_A', 'btn_preview_image', { current_url: '/a', previous_url: '/' }, { current_url: '/a' }],
  ['SIBLING_B', 'btn_delete_acount', null],
  ['SIBLING_B', 'btn_add_photo', { isLoggedin: true, isLoggedIn: true }, { isLoggedin: true }],
  ['SIBLING_B', 'lnd_editor', { current_url: '/', process_ids: [], duration: 2.5 }],
  ['SIBLING_C', 'btn_save_mybots', { newModelTypeDisplayed: 'x' }, {}],
  ['SIBLING_D', 'first_visit', { previous_url: '/', utm_id: '7' }],
  [
    'SIBLING_E',
    'btn_header',
    { source: { headerTool: 'merge', toolType: 'x' } },
    { source: { headerTool: 'merge' } },
  ],
  ['SIBLING_F', 'btn_create_first_profile', { user_data: [{ any: 1 }] }],
  ['SIBLING_G', 'login_completed', { source: null }],
  ['SIBLING_G', 'signup_completed', {}],
  ['SIBLING_H', 'api_responded', { source: 'fail', engagement_time_msec: 12 }],
  ['SIBLING_I', 'btn_refine_search', { name_filled: false, keywords_count: 2 }],
  ['SIBLING_J', step(100010), { info: 'x' }, {}],
  ['SIBLING_K', 'first_open', { info: 'x' }],
  ['SIBLING_K', step('any'), { info: -3, extra: 1 }, { info: -3 }],
  ['SIBLING_L', 'btn_home_use_quorvix', { any: 1 }, {}],
  ['SIBLING_M', 'lnd_explore_bots', { source: 'x', utm_term: 'y' }],
  [
    'SIBLING_N',
    'btn_home_video',
    { order: 1, episode_id: 'e', category_name: 'c' },
    { order: 1, category_name: 'c' },
  ],
  ['SIBLING_O', 'file_upload_successfull', {}],
  ['SIBLING_O', 'generation_completed', { image_IDs: ['1'], duration: [], number_of_images: 1 }],
])('%s tells of %s %j', async (app, eventName, params, sent = params) => {
  expect(await send(app, eventName, params)).toEqual({
    eventName,
    event_params: sent,
    tallix_id: TallixAnalytics.getGlobalTallixId(),
  });
});

// Some rows fail on the name, as "BTN_SEND" in capitals does, others on a value: the info of a
// SIBLING_K funnel step may be -3 above but not 1.5 here.
it.each<[app: App, eventName: string, params: unknown]>([
  ['SIBLING_A', 'btn_send', { is_search_enabled: 1 }],
  ['SIBLING_A', 'api_responded', { error_code: 500 }],
  ['SIBLING_B', 'btn_delete_account', null],
  ['SIBLING_B', 'signup_completed', { source: null }],
  ['SIBLING_C', 'btn_continue_5', null],
  ['SIBLING_D', 'plagiarism_checked', { document_length: 10 }],
  ['SIBLING_E', 'btn_header', { source: 'merge' }],
  ['SIBLING_F', 'btn_register_continue', null],
  ['SIBLING_G', 'process_requested', { age: null }],
  ['SIBLING_H', 'api_responded', { source: 'FAIL' }],
  ['SIBLING_I', 'btn_person_card_select', { candidate_index: 1 }],
  ['SIBLING_J', step(10010), null],
  ['SIBLING_K', 'first_open', { info: 1 }],
  ['SIBLING_K', step(1), { info: 1.5 }],
  ['SIBLING_K', 'lnd_note_detail', null],
  ['SIBLING_L', 'BTN_SEND', null],
  ['SIBLING_M', 'first_open', null],
  ['SIBLING_N', 'lnd_episodes', { episode_id: 7 }],
  ['SIBLING_O', 'generation_completed', { duration: [1] }],
])('%s may not tell of %s %j', async (app, eventName, params) => {
  expect(await send(app, eventName, params)).toBeUndefined();
  // The message has to mention one of these fields, so an unrelated error does not pass for a
  // refusal.
  expect(errors).toHaveBeenCalledWith('Error', expect.stringMatching(/eventName|event_params/));
});

it.each(Object.values(AppsEnum))('%s tells of the events that all applications share', async (app) => {
  expect(await send(app, 'splash_done', { amount: 2 })).toMatchObject({ event_params: { amount: 2 } });
});

it('takes each of the 409 events that the applications have of their own', async () => {
  // These two are set apart and not sent; "lnd_note_detail" is among the refused names above.
  const { LND_NOTE_DETAIL, BTN_NOTE_DETAIL, ...kEvents } = k.EventsEnum;
  // Each key gives the last letter of the application's name: `a` is sent as SIBLING_A.
  const catalogues = { a, b, d, e, f, g, h, i, j, k: { EventsEnum: kEvents }, n, o };
  const shared = new Set<string>(Object.values(CommonEventsEnum));
  let count = 0;
  for (const [letter, { EventsEnum }] of Object.entries(catalogues)) {
    // The set counts a name once even if several constants hold it.
    for (const eventName of new Set(Object.values(EventsEnum))) {
      // A shared name would be accepted for any application and prove nothing about this
      // catalogue.
      expect(shared).not.toContain(eventName);
      // Sent without event_params, which may be absent, so the name alone decides.
      expect(await send(`SIBLING_${letter.toUpperCase()}` as App, eventName)).toMatchObject({ eventName });
      count++;
    }
  }
  // Adding an event to these catalogues or removing one changes this number.
  expect(count).toBe(409);
});

it("tells the events of one application's own from the shared ones", () => {
  // This schema covers the application's own names, so a shared one fails it.
  expect(n.zAppBasePayload.safeParse({ eventName: 'btn_home_login' }).success).toBe(true);
  expect(n.zAppBasePayload.safeParse({ eventName: 'btn_login' }).success).toBe(false);
});

it('sends nothing for a client that was disposed of while its catalogue was loading', async () => {
  const client = new TallixAnalytics({ app: 'SIBLING_A', platform: 'mobile' });
  const sending = client.sendEvent({ eventName: 'btn_send' });
  // Disposal comes before the first await here, while sendEvent is still pending. The send has to
  // notice it once loading ends, and post nothing.
  client.dispose();
  await sending;
  expect(post).not.toHaveBeenCalled();
  expect(client.schema).toBeNull();
});
