import * as z from 'zod/mini';

// Whatever a payload may hold, it may also lack or hold as null.
export const text = z.nullish(z.string());
export const number = z.nullish(z.number());
export const integer = z.nullish(z.int());
export const textOrInteger = z.nullish(z.union([z.string(), z.int()]));
export const booleanOrText = z.nullish(z.union([z.boolean(), z.string()]));
export const anything = z.nullish(z.any());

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
  url_params: z.nullish(z.object(pageParams)),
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

type Shape = Record<string, z.ZodMiniType>;
type EventSchema = z.ZodMiniObject<{ eventName: z.ZodMiniLiteral<string> }>;

/** An event without `params` passes with any parameters, and loses them. */
export function eventSchema(name: string, params: Shape = {}) {
  return z.object({ eventName: z.literal(name), event_params: z.nullish(z.object(params)) });
}

/** Picks the schema by the event's name, then checks the base fields and the event's own ones. */
export function payloadUnion(events: readonly EventSchema[]) {
  const [first, ...others] = events.map((event) => z.extend(zBasePayload, event.shape));
  return z.discriminatedUnion('eventName', [first!, ...others]);
}
