import { z } from 'zod';
import { zCommonSchemas } from './common-catalogue';
import { eventSchema, payloadUnion } from './schema';

export const EventsEnum = { FIRST_OPEN: 'first_open' } as const;

export const firstOpenSchema = eventSchema(EventsEnum.FIRST_OPEN);

/** Everything that this application may tell the collector. */
export const zVerdletPayload = z.discriminatedUnion('eventName', [
  zCommonSchemas,
  payloadUnion([firstOpenSchema]),
]);
