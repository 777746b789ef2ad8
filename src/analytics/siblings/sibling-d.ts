/*
 * Describes the events of a writing application and derives its constants and payload schema from
 * that single table. Shapes that recur are kept apart and spread into the events, so a change to
 * one of them reaches all the events that use it.
 */
import { pageParams, text, utmParams } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/**
 * The editing commands, such as btn_longer and btn_retry, share this very object; btn_paraphrase
 * spreads it to add its own type.
 */
const modelTiming = { model_type: text, engagement_time_msec: text };
/**
 * Used by api_responded and the two events of a document's creation. Inside this module the name
 * hides the browser's global document.
 */
const document = { model_type: text, document_type: text, document_id: text, engagement_time_msec: text };

/** A web application for writing documents with the help of a model. */
const events = {
  api_responded: { ...pageParams, ...document, source: text },
  btn_accept: modelTiming,
  btn_continue_writing: modelTiming,
  btn_delete: pageParams,
  btn_delete_cancel: pageParams,
  btn_export: { export_type: text },
  btn_footer_privacy: pageParams,
  btn_footer_support: pageParams,
  btn_footer_terms: pageParams,
  btn_getting_started: pageParams,
  btn_home_contact_support: pageParams,
  btn_home_get_started: pageParams,
  btn_home_use_cases: pageParams,
  btn_home_use_sentrel: pageParams,
  btn_longer: modelTiming,
  btn_opposing: modelTiming,
  btn_paraphrase: { paraphrase_type: text, ...modelTiming },
  btn_plagiarism_check: {},
  btn_plagiarism_check_start: {},
  btn_retry: modelTiming,
  btn_shorter: modelTiming,
  btn_summarize: modelTiming,
  btn_supporting: modelTiming,
  btn_use_ai: {},
  document_created: { ...pageParams, ...document },
  first_document_created: { ...pageParams, ...document },
  first_successful_response_received: pageParams,
  first_visit: { ...pageParams, ...utmParams },
  lnd_home: { ...pageParams, ...utmParams },
  page_view: {},
  plagiarism_checked: {
    checking_model_type: text,
    document_length: text,
    document_type: text,
    engagement_time_msec: text,
  },
  session_start: {},
};

export const EventsEnum = constantsOf(events);

export const zSiblingPayloadD = siblingPayload(events);
