import { z } from 'zod';
import { commonEventParams } from '../collector/common-event-params';
import { type EventParams, payloadUnion } from '../collector/payload-union';
import type { CommonEventName } from '../common-events';

export const boolean = z.boolean().nullish();
export const textList = z.array(z.string()).nullish();
/** May be left out, but not be null. */
export const textIfAny = z.string().optional();

/** The names of a catalogue's events as constants: `BTN_SEND` holds "btn_send". */
export function constantsOf<Events extends object>(events: Events) {
  const constants = Object.keys(events).map((name) => [name.toUpperCase(), name]);
  return Object.fromEntries(constants) as { [Name in keyof Events & string as Uppercase<Name>]: Name };
}

type OwnEvents = Record<string, EventParams> & { [Name in CommonEventName]?: never };

/** Everything that an application with these events of its own may tell the collector. */
export const siblingPayload = (events: OwnEvents) => payloadUnion({ ...commonEventParams, ...events });
