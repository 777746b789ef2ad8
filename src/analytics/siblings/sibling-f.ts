/*
 * Describes the events of a web messenger and derives its constants and payload schema from them.
 * Where user_data occurs, its description is the shared anything, not a shape spelled out here.
 */
import { anything } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/** A messenger on the web. */
const events = {
  btn_create_first_profile: { user_data: anything },
  btn_login_continue_facebook: { user_data: anything },
  btn_register_continue_facebook: { user_data: anything },
  btn_sign_up: {},
  btn_skip_first_profile: { user_data: anything },
  lnd_disclaimer: {},
  lnd_first_profile_success: {},
  lnd_welcome: {},
  web_first_message_sent: {},
  web_first_response_received: {},
};

export const EventsEnum = constantsOf(events);

export const zSiblingPayloadF = siblingPayload(events);
