/*
 * Describes, in one table, the events that a web chat assistant may send and the parameters each
 * may carry. The constants for callers and the payload schemas are both derived from that table,
 * so the two cannot drift apart. Three more applications build their schemas from it as well, so
 * an edit to one event reaches four applications at once.
 */
import { booleanOrText, text, utmParams } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/**
 * Spread into api_responded, btn_send, regenerate_response and the two web_first events, so that
 * both flags are described alike in all five.
 */
const searchAndImageFlags = { is_search_enabled: booleanOrText, is_image_enabled: booleanOrText };

/** An assistant on the web that lets its users chat with several models. */
const events = {
  lnd_landing_page: utmParams,
  lnd_home: utmParams,
  api_responded: {
    modelTypeDisplayed: text,
    source: text,
    fileTypes: text,
    chat_id: text,
    error_code: text,
    engagement_time_msec: text,
    modelType: text,
    ...searchAndImageFlags,
  },
  btn_account: {},
  btn_continue_1: {},
  btn_continue_2: {},
  btn_continue_3: {},
  btn_continue_4: {},
  btn_delete_cancel: {},
  btn_delete: {},
  btn_download_image: { prompt: text },
  btn_footer_privacy: { source: text },
  btn_footer_support: { source: text },
  btn_footer_terms: { source: text },
  btn_home_contact_support: {},
  btn_home_try_chatgpt: {},
  btn_home_use_cases: {},
  btn_home_use_quorvix: {},
  btn_preview_image: { prompt: text, current_url: text },
  btn_send: {
    modelTypeDisplayed: text,
    engagement_time_msec: text,
    fileTypes: text,
    chat_id: text,
    modelType: text,
    ...searchAndImageFlags,
  },
  gpt_title_requested: {},
  gpt_title_responded: { source: text },
  lnd_account: utmParams,
  lnd_chatpage: utmParams,
  regenerate_response: {
    modelTypeDisplayed: text,
    fileTypes: text,
    chat_id: text,
    modelType: text,
    ...searchAndImageFlags,
  },
  web_first_message_sent: { modelTypeDisplayed: text, ...searchAndImageFlags },
  web_first_successful_response_received: { modelTypeDisplayed: text, ...searchAndImageFlags, source: text },
  lnd_profile: utmParams,
  lnd_mybots: utmParams,
  lnd_explore_bots: { source: text, modelTypeDisplayed: text, ...utmParams },
  btn_voice: { modelTypeDisplayed: text, fileTypes: text, chat_id: text, engagement_time_msec: text },
  btn_save_mybots: { newmodelTypeDisplayed: text },
  btn_prompt_card: { modelTypeDisplayed: text, prompt: text },
  btn_profile: {},
  btn_mybots: { modelTypeDisplayed: text },
  btn_model_list: { source: text },
  btn_explore_bots: {},
  btn_customize_mybots: {},
  btn_chats: { chat_id: text },
  btn_opt_out: {},
};

/**
 * Derived from the table, so an event added above gets its constant without a second list to
 * maintain.
 */
export const EventsEnum = constantsOf(events);

export const zSiblingPayloadA = siblingPayload(events);

// Three more applications tell the same events.
export const zSiblingPayloadC = siblingPayload(events);
/**
 * An event meant for this application alone needs a table of its own, because adding it to the
 * shared one would admit it for A, C and M too.
 */
export const zSiblingPayloadL = siblingPayload(events);
export const zSiblingPayloadM = siblingPayload(events);
