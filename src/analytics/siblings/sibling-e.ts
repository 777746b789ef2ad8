/*
 * Describes the events of web file tools, whose source is a nested object rather than text, and
 * derives constants and schema from them.
 */
import { z } from 'zod';
import { number, text } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/**
 * The whole object may be null or absent, but a plain string is refused: { toolType: 'x' } passes,
 * 'x' does not.
 */
const toolSource = z.object({ toolType: text }).nullish();

/** File tools on the web. */
const events = {
  btn_header: { source: z.object({ headerTool: text }).nullish() },
  btn_header_login: {},
  btn_all_tools: { source: toolSource },
  btn_banner_all_tools: {},
  btn_footer_all_tools: { source: toolSource },
  btn_register_continue: {},
  file_upload_success: { source: toolSource, fileType: text, amount: number, size: number },
  file_upload_fail: { source: toolSource, fileType: text, amount: number, size: number },
};

export const EventsEnum = constantsOf(events);

export const zSiblingPayloadE = siblingPayload(events);
