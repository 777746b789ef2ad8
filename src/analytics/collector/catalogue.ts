import { commonEventParams } from './common-event-params';
import { payloadUnion } from './payload-union';

export const EventsEnum = { FIRST_OPEN: 'first_open' } as const;

export const zCommonSchemas = payloadUnion(commonEventParams);

/** Everything that this application may tell the collector. */
export const zVerdletPayload = payloadUnion({ ...commonEventParams, [EventsEnum.FIRST_OPEN]: {} });
