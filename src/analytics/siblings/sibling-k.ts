import { z } from 'zod';
import { text, textOrInteger, zBasePayload } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/** Tells how its first start went, in steps that only it can name. */
const events = { first_open: { info: text } };

// The collector takes no events of the note pages: they have a name and no payload.
export const EventsEnum = {
  ...constantsOf(events),
  LND_NOTE_DETAIL: 'lnd_note_detail',
  BTN_NOTE_DETAIL: 'btn_note_detail',
} as const;

const zNamedPayload = siblingPayload(events);

const zFunnelStep = z.object({ eventName: z.string().startsWith('custom_first_open_funnel_step_') });
const zFunnelStepPayload = zBasePayload.extend({
  ...zFunnelStep.shape,
  event_params: z.object({ info: textOrInteger }).nullish(),
});

export const zSiblingPayloadK: typeof zNamedPayload = {
  safeParse: (payload) =>
    (zFunnelStep.safeParse(payload).success ? zFunnelStepPayload : zNamedPayload).safeParse(payload),
};
