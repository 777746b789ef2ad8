import { z } from 'zod';

// Whatever a payload may hold, it may also lack or hold as null.
export const text = z.string().nullish();
export const number = z.number().nullish();
export const integer = z.int().nullish();
export const textOrInteger = z.union([z.string(), z.int()]).nullish();
export const booleanOrText = z.union([z.boolean(), z.string()]).nullish();
export const anything = z.any().nullish();

export const pageParams = { current_url: text, previous_url: text };

export const utmParams = {
  utm_source: text,
  utm_medium: text,
  utm_campaign: text,
  utm_id: text,
  utm_term: text,
  utm_content: text,
};

export const zBasePayload = z.object({
  event_timestamp: text,
  user_id: text,
  user_pseudo_id: text,
  install_timestamp: text,
  user_properties: anything,
  url_params: z.object(pageParams).nullish(),
  platform: text,
  device_properties: anything,
  country: text,
  media_source: text,
  campaign: text,
  adset: text,
  ad: text,
  keyword: text,
  source: text,
  info: text,
  tallix_id: text,
  app_version: text,
  firebase_installation_id: text,
});

type Shape = Record<string, z.ZodType>;
type EventSchema = z.ZodObject<{ eventName: z.ZodLiteral<string> }>;

/** An event without `params` passes with any parameters, and loses them. */
export function eventSchema(name: string, params: Shape = {}) {
  return z.object({ eventName: z.literal(name), event_params: z.object(params).nullish() });
}

/** Picks the schema by the event's name, then checks the base fields and the event's own ones. */
export function payloadUnion(events: readonly EventSchema[]) {
  const [first, ...others] = events.map((event) => zBasePayload.extend(event.shape));
  return z.discriminatedUnion('eventName', [first!, ...others]);
}
