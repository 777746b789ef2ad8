/*
 * Describes the numbered steps of an application's first start, each an event of its own without
 * parameters, and derives constants and schema from the list. The numbers do not form one run:
 * they go from 1 to 13, then continue in higher groups such as 11001 and 11002. Each step is
 * written out by its full name, unlike in sibling-k.ts, where a shared prefix is enough.
 */
import { constantsOf, siblingPayload } from './catalogue';

/** Tells nothing but how its first start went, in numbered steps. */
const events = {
  first_open: {},
  custom_first_open_funnel_step_1: {},
  custom_first_open_funnel_step_2: {},
  custom_first_open_funnel_step_3: {},
  custom_first_open_funnel_step_4: {},
  custom_first_open_funnel_step_5: {},
  custom_first_open_funnel_step_6: {},
  custom_first_open_funnel_step_7: {},
  custom_first_open_funnel_step_8: {},
  custom_first_open_funnel_step_9: {},
  custom_first_open_funnel_step_10: {},
  custom_first_open_funnel_step_11: {},
  custom_first_open_funnel_step_12: {},
  custom_first_open_funnel_step_13: {},
  custom_first_open_funnel_step_10001: {},
  custom_first_open_funnel_step_10002: {},
  custom_first_open_funnel_step_10003: {},
  custom_first_open_funnel_step_10004: {},
  custom_first_open_funnel_step_10005: {},
  custom_first_open_funnel_step_10006: {},
  custom_first_open_funnel_step_10007: {},
  custom_first_open_funnel_step_10008: {},
  custom_first_open_funnel_step_10009: {},
  custom_first_open_funnel_step_100010: {},
  custom_first_open_funnel_step_11001: {},
  custom_first_open_funnel_step_11002: {},
  custom_first_open_funnel_step_12001: {},
  custom_first_open_funnel_step_12002: {},
  custom_first_open_funnel_step_12003: {},
  custom_first_open_funnel_step_12004: {},
  custom_first_open_funnel_step_12005: {},
  custom_first_open_funnel_step_12006: {},
  custom_first_open_funnel_step_12007: {},
};

/**
 * A step added to the table gets its constant here and its place in the schema below together.
 */
export const EventsEnum = constantsOf(events);

export const zSiblingPayloadJ = siblingPayload(events);
