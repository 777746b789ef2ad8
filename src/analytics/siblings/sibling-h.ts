/*
 * Describes the events of a plagiarism checker and derives its constants and payload schema from
 * them. Most events are bare names; the details travel with sending a scan and with its answer.
 */
import { z } from 'zod';
import { text } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/**
 * Shared by btn_send and api_responded, so a request and its answer carry the same fields. The
 * time may be text or a number: '1200' and 1200 both pass, and neither is converted.
 */
const scanRequest = {
  scanTypeDisplayed: text,
  model_type: text,
  fileTypes: text,
  chat_id: text,
  engagement_time_msec: z.union([z.string(), z.number()]).nullish(),
};

/** Checks documents for plagiarism, alone or in a team. */
const events = {
  btn_home: {},
  btn_new_scan: {},
  btn_support: {},
  btn_feedback: {},
  btn_sign_up: {},
  btn_documents: {},
  btn_create_teams: {},
  btn_basic_scan: {},
  btn_plagiarism: {},
  btn_search_sources: {},
  btn_advanced_scan: {},
  btn_ai_vocabulary: {},
  lnd_scan_page: {},
  lnd_statistic_page: {},
  lnd_profile: {},
  lnd_teams_page: {},
  btn_create_team: {},
  btn_team_cancel: {},
  btn_forgot_password: {},
  btn_upload_file: {},
  btn_send: scanRequest,
  api_responded: { source: z.enum(['fail', 'success']).nullish(), error_code: text, ...scanRequest },
  btn_select_model: { model_type: text },
  lnd_document_page: {},
  btn_upload_files: {},
  btn_new_folder: {},
  btn_delete: {},
  btn_move_to_folder: {},
  btn_export: {},
  btn_update_profile: {},
};

export const EventsEnum = constantsOf(events);

export const zSiblingPayloadH = siblingPayload(events);
