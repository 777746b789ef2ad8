/*
 * Describes the events of a photo editor and derives the constants and the payload schema from the
 * same table. One event name is spelled differently in the table and in the exported constants, so
 * the constants pass through a renaming step before export, while the schema is built from the
 * table as it stands.
 */
import { number, pageParams, text } from '../collector/payload-union';
import { boolean, constantsOf, siblingPayload, textIfAny, textList } from './catalogue';

/**
 * Spread into btn_enhance and process_requested, which concern a single process. The answer,
 * api_responded, names its processes in the list process_ids instead, so it does not use this
 * shape.
 */
const photoProcess = { photo_type: text, process_id: text, photo_count: number };

/** An editor that enhances photos and replaces their backgrounds. */
const events = {
  api_responded: { process_ids: textList, photo_count: number, photo_types: textList, featureType: text },
  btn_add_photo: { isLoggedin: boolean },
  btn_apply: { enhance_model: text },
  btn_base_model: {},
  btn_close_login_popup: {},
  btn_close_popup: { popup_type: text },
  // The collector knows it by this spelling.
  btn_delete_acount: {},
  btn_delete_cancel: {},
  btn_delete_confirm: {},
  btn_done: { popup_type: text },
  btn_download: { file_type: text, enhance_type: text, isLoggedIn: boolean, duration: number },
  btn_download_photo: { isLoggedIn: boolean },
  btn_enhance: { ...pageParams, ...photoProcess },
  btn_log_out: {},
  btn_my_account: { source: text, featureType: text },
  btn_privacy: { source: text },
  btn_support: {},
  btn_terms: { source: text },
  btn_try_it_out: { popup_type: text },
  btn_upload_image: { source: text, isLoggedIn: boolean },
  btn_v1_model: {},
  btn_v2_model: {},
  lnd_display_popup: { popup_type: text },
  lnd_editor: { ...pageParams, process_ids: textList, isLoggedIn: boolean, duration: number },
  lnd_enhancing_photo: { photo_count: number, process_id: text, isLoggedIn: boolean },
  lnd_login_popup: { source: text, actionButtonName: text },
  lnd_uploading_photo: { photo_count: number, isLoggedIn: boolean },
  sign_in_error: { type: text, info: text },
  process_requested: { ...pageParams, ...photoProcess, featureType: text },
  image_compress_completed: { duration: number },
  upload_image_completed: { duration: number },
  upload_image_started: {},
  upload_image_failed: {},
  enhance_process_started: {},
  enhance_process_completed: { duration: number },
  enhance_process_failed: {},
  btn_login_social: { actionButtonName: text, source: text, provider: text },
  signup_completed: { source: textIfAny },
  bg_remove_process_started: {},
  bg_remove_process_completed: { duration: number },
  bg_remove_process_failed: {},
  lnd_warning: { msg: text },
  lnd_remove_bg_processing: {},
  lnd_bg_remover_editor: {},
  lnd_enhance_processing: { isLoggedIn: boolean },
  btn_yes_cancel: {},
  btn_no_cancel: {},
  btn_landing_photo_enhance: {},
  btn_landing_bgremover: {},
  btn_background: { background: text },
  btn_reset: { background: text, color: text, resetType: text },
  btn_color_apply: { colorName: text },
  login_completed: { source: text },
  btn_trash: {},
};

/**
 * Takes the constant with the collector's spelling out of the set under a corrected name; the rest
 * of the set stays in constants. Only the key changes: the value is carried over untouched.
 * Correcting the key in the table instead would break this destructuring and change the event name
 * in the schema.
 */
const { BTN_DELETE_ACOUNT: BTN_DELETE_ACCOUNT, ...constants } = constantsOf(events);
/**
 * Puts the renamed constant back, so callers find BTN_DELETE_ACCOUNT and no BTN_DELETE_ACOUNT.
 */
export const EventsEnum = { ...constants, BTN_DELETE_ACCOUNT };

export const zSiblingPayloadB = siblingPayload(events);
