import { z } from 'zod';

// Whatever a payload may hold, it may also lack or hold as null.
export const text = z.string().nullish();
export const number = z.number().nullish();
export const integer = z.int().nullish();
export const textOrInteger = z.union([z.string(), z.int()]).nullish();
export const booleanOrText = z.union([z.boolean(), z.string()]).nullish();
export const anything = z.any().nullish();

export type EventParams = Record<string, z.ZodType>;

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

/**
 * Checks a payload against the base fields and the parameters of the event that it names; null stands for an event
 * that takes none at all. A schema is built when its event first occurs: building all of them at start-up, which
 * meets only a few, would take longer than a frame.
 */
export function payloadUnion(events: Record<string, EventParams | null>) {
  const zNamed = z.object({ eventName: z.enum(Object.keys(events)) });
  const schemas = new Map<string, z.ZodType<Record<string, unknown>>>();

  function schemaOf(name: string) {
    const params = events[name];
    const schema = zBasePayload.extend({
      eventName: z.literal(name),
      ...(params && { event_params: z.object(params).nullish() }),
    });
    schemas.set(name, schema);
    return schema;
  }

  return {
    safeParse(payload: unknown) {
      const named = zNamed.safeParse(payload);
      if (!named.success) return named;
      const { eventName } = named.data;
      return (schemas.get(eventName) ?? schemaOf(eventName)).safeParse(payload);
    },
  };
}

export type PayloadUnion = ReturnType<typeof payloadUnion>;
