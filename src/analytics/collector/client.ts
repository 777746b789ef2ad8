/*
 * Sends analytics events to the collector over HTTP. `sendEvent` finds the application's
 * catalogue, checks the event and hands the stripped copy with the visitor's id to `send`, which
 * posts in the background and repeats the request after certain answers. Failures on this path end
 * in the console and not with the caller. The id is held by the module, so the first client to
 * need one settles it for the others.
 */
import { delay } from '@/core/delay';
import { settings } from '@/platform/settings';
import { zVerdletPayload } from './catalogue';
import type { PayloadUnion } from './payload-union';

/**
 * Each value goes out as the `x-app` header and also selects the catalogue, so changing one
 * changes what the collector receives.
 */
export const AppsEnum = {
  VERDLET: 'VERDLET',
  VERDLET_DEV: 'VERDLET_DEV',
  SIBLING_A: 'SIBLING_A',
  SIBLING_A_DEV: 'SIBLING_A_DEV',
  SIBLING_B: 'SIBLING_B',
  SIBLING_B_DEV: 'SIBLING_B_DEV',
  SIBLING_C: 'SIBLING_C',
  SIBLING_C_DEV: 'SIBLING_C_DEV',
  SIBLING_D: 'SIBLING_D',
  SIBLING_D_DEV: 'SIBLING_D_DEV',
  SIBLING_E: 'SIBLING_E',
  SIBLING_E_DEV: 'SIBLING_E_DEV',
  SIBLING_F: 'SIBLING_F',
  SIBLING_F_DEV: 'SIBLING_F_DEV',
  SIBLING_G: 'SIBLING_G',
  SIBLING_G_DEV: 'SIBLING_G_DEV',
  SIBLING_H: 'SIBLING_H',
  SIBLING_H_DEV: 'SIBLING_H_DEV',
  SIBLING_I: 'SIBLING_I',
  SIBLING_I_DEV: 'SIBLING_I_DEV',
  SIBLING_J: 'SIBLING_J',
  SIBLING_J_DEV: 'SIBLING_J_DEV',
  SIBLING_K: 'SIBLING_K',
  SIBLING_K_DEV: 'SIBLING_K_DEV',
  SIBLING_L: 'SIBLING_L',
  SIBLING_L_DEV: 'SIBLING_L_DEV',
  SIBLING_M: 'SIBLING_M',
  SIBLING_M_DEV: 'SIBLING_M_DEV',
  SIBLING_N: 'SIBLING_N',
  SIBLING_N_DEV: 'SIBLING_N_DEV',
  SIBLING_O: 'SIBLING_O',
  SIBLING_O_DEV: 'SIBLING_O_DEV',
} as const;
export type App = (typeof AppsEnum)[keyof typeof AppsEnum];

export const PlatformEnum = { WEB: 'web', MOBILE: 'mobile' } as const;
type ClientPlatform = (typeof PlatformEnum)[keyof typeof PlatformEnum];

export type CollectorEvent = { eventName: string; [field: string]: unknown };

/** Other applications' catalogues are loaded with their first event: they are no part of this one's start. */
const payloadSchemas: Partial<Record<App, PayloadUnion>> = {
  [AppsEnum.VERDLET]: zVerdletPayload,
  [AppsEnum.VERDLET_DEV]: zVerdletPayload,
};

/**
 * Other error answers are final: a 400 would be refused again with the same body.
 */
const RETRIED_STATUSES = [429, 500, 501, 502, 503];
/**
 * Counted after the first attempt, so an event is posted at most six times.
 */
const MAX_RETRIES = 5;
const DAY = 24 * 60 * 60 * 1000;

/** Shared by all clients, and new with each start of the application: on a phone it is stored nowhere. */
let globalTallixId: string | null = null;

/** Checks events against the catalogue of one application and posts them to the collector. */
export class TallixAnalytics {
  readonly EVENT_PATH = 'event';
  readonly COOKIE_NAME = 'tallix_uuid';
  readonly COOKIE_DAYS = 400;
  readonly TALLIX_ANALYTIC_URL = settings.collectorUrl;
  readonly COOKIE_DOMAIN?: string;
  readonly platform: ClientPlatform;
  pauseEventSending: boolean;
  app: App | null;
  schema: PayloadUnion | null;

  constructor(options: {
    app: App;
    platform: ClientPlatform;
    pauseEventSending?: boolean;
    cookieDomain?: string;
  }) {
    this.app = options.app;
    this.platform = options.platform;
    this.pauseEventSending = options.pauseEventSending ?? false;
    this.COOKIE_DOMAIN = options.cookieDomain;
    // Stays null for a sibling application until its first event loads the catalogue.
    this.schema = payloadSchemas[options.app] ?? null;
    // Done now so that on a web page the cookie is read or written before the first event.
    this.initializeTallixId();
  }

  /**
   * The next request for an id makes a new one on a phone, but on the web finds the same one while
   * its cookie lasts.
   */
  static clearGlobalTallixId() {
    globalTallixId = null;
  }

  static getGlobalTallixId() {
    return globalTallixId;
  }

  /** Done as soon as the event is on its way. An event that is no use to the collector is reported here. */
  async sendEvent(payload: CollectorEvent) {
    // Events sent during a pause are dropped, not kept for later.
    if (this.pauseEventSending) return;
    try {
      const schema = this.schema ?? (await this.loadSchema());
      if (!schema) throw new Error('This client has no event catalogue');
      const { success, data, error } = schema.safeParse(payload);
      // Sends the parsed `data`, not `payload`, so unlisted fields stay behind. The id comes last
      // and wins over a field of the same name.
      if (success) this.send({ ...data, tallix_id: this.getTallixId() });
      else console.error('Error', JSON.stringify(error.issues));
    } catch (error) {
      console.error('Error', error);
    }
  }

  private async loadSchema() {
    if (!this.app) return null;
    const { siblingPayloads } = await import('../siblings/payloads');
    // The client may have been disposed of in the meantime.
    this.schema = (this.app && siblingPayloads[this.app]) ?? null;
    return this.schema;
  }

  /**
   * Posts the body as given; the check against the catalogue happens only in `sendEvent`.
   */
  send(body: Record<string, unknown>) {
    this.post(body).catch((error) => console.error('Error', error));
  }

  private async post(body: Record<string, unknown>) {
    // Built once, so each retry repeats the same body and header, even if the client is disposed
    // of in between.
    const request = {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-app': this.app ?? '' },
      body: JSON.stringify(body),
    };
    // The count is also the wait in seconds: 1, 2, 3, 4 and 5, together 15. At 6 the loop gives
    // up. A rejected fetch leaves it at once, without a retry.
    for (let retry = 1; ; retry++) {
      const response = await fetch(`${this.TALLIX_ANALYTIC_URL}/${this.EVENT_PATH}`, request);
      if (response.ok) return;
      if (retry > MAX_RETRIES || !RETRIED_STATUSES.includes(response.status)) return reportRefusal(response);
      await delay(retry * 1000);
    }
  }

  initializeTallixId() {
    // An existing id is kept whatever this client's platform is.
    globalTallixId ??= this.platform === PlatformEnum.WEB ? this.getWebUUID() : this.generateMobileUUID();
    return globalTallixId;
  }

  getTallixId() {
    return this.initializeTallixId();
  }

  generateMobileUUID() {
    try {
      return uuid(() => Math.floor(Math.random() * 16));
    } catch (error) {
      console.error('Mobile UUID generation error', error);
      return makeshiftId('mobile');
    }
  }

  /** A web page keeps its id in a cookie, so that a returning visitor is known again. */
  getWebUUID(days = this.COOKIE_DAYS) {
    try {
      const stored = readCookie(this.COOKIE_NAME);
      // A returning visitor's cookie is not written again, so `days` counts only for a new one.
      if (stored) return stored;
      // Browsers offer `randomUUID` only in secure contexts. The fallback draws a byte per digit;
      // 256 is a multiple of 16, so each digit is equally likely.
      const id = crypto.randomUUID?.() ?? uuid(() => crypto.getRandomValues(new Uint8Array(1))[0]! % 16);
      this.storeCookie(id, days);
      return id;
    } catch (error) {
      console.error('Web UUID generation error', error);
      // This id is not put in a cookie, so it lasts no longer than the module's memory.
      return makeshiftId('web');
    }
  }

  getUUID(_days?: number) {
    console.warn('getUUID is deprecated. The class now manages UUID automatically based on platform.');
    return this.getTallixId();
  }

  /**
   * Posts already under way go on, and the shared id remains for other clients.
   */
  dispose() {
    this.schema = null;
    this.app = null;
  }

  private storeCookie(id: string, days: number) {
    if (typeof document === 'undefined') return;
    const parts = [
      `${this.COOKIE_NAME}=${id}`,
      'path=/',
      `expires=${new Date(Date.now() + days * DAY).toUTCString()}`,
      'SameSite=Lax',
      'Secure',
    ];
    // A leading dot is removed before one is added, so 'verdlet.app' and '.verdlet.app' both give
    // '.verdlet.app'.
    if (this.COOKIE_DOMAIN) parts.push(`domain=.${this.COOKIE_DOMAIN.replace(/^\./, '')}`);
    // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing from some browsers.
    document.cookie = parts.join(';');
  }
}

async function reportRefusal(response: Response) {
  console.error('Error Analytic Response Status', response.status);
  // If reading the body fails, the status is already reported, and `send` catches the error.
  const text = await response.text();
  if (text) console.error('Error Analytic Response Data', text);
}

function readCookie(name: string) {
  if (typeof document === 'undefined') return undefined;
  // 'other=1; tallix_uuid=visitor-7' becomes the pairs other/1 and tallix_uuid/visitor-7. The trim
  // removes the space that follows each semicolon.
  const cookies = document.cookie.split(';').map((cookie) => cookie.split('=').map((part) => part.trim()));
  return cookies.find(([key]) => key === name)?.[1];
}

/** Version 4: random but for the version's digit and the two highest bits of the variant's. */
function uuid(randomDigit: () => number) {
  // For y, `& 3` keeps the two low bits and `| 8` sets the top one: 13 becomes 1, then 9. The
  // result is therefore always 8, 9, a or b.
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? randomDigit() : (randomDigit() & 3) | 8).toString(16),
  );
}

/**
 * Not in the form of a UUID: the platform, the time in milliseconds and up to nine random base-36
 * characters.
 */
const makeshiftId = (platform: string) =>
  `${platform}-${Date.now()}-${Math.random().toString(36).slice(2, 11)}`;
