import { type EventParams, logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { splitLink, VALUE } from './link-values';
import { setIsCustomInstallEventSent } from './slice';

/** Analytics refuses texts of more than 100 characters. */
const LONGEST_TEXT = 100;
/** The enciphered address and password, each with its name before it. */
const CREDENTIALS = new RegExp(`/(?:hm|hp)/${VALUE}`, 'g');
const HOST = /^https?:\/\/[\w.-]+/;

/** Of a link that cannot be taken apart, nobody can say where in its path the credentials are. */
const withoutCredentials = (url: string) =>
  splitLink(url) ? url.replace(CREDENTIALS, '') : (url.match(HOST)?.[0] ?? '');

let chunkedUrlForLogging: string[] = [];

/** Each installation reports one of the two install events, once. */
function logInstallOnce(name: string, params: EventParams) {
  if (getState().webToApp.isCustomInstallEventSent) return;
  logEvent(name, params, 'all');
  dispatch(setIsCustomInstallEventSent(true));
}

/** How every step of the web sign-in reports. */
export const W2aAnalyticsService = {
  /** Keeps the link that is being read for the events about it, without its credentials. */
  setChunkedUrlForLogging(url: string | null) {
    const loggable = withoutCredentials(url ?? '');
    chunkedUrlForLogging = Array.from({ length: Math.ceil(loggable.length / LONGEST_TEXT) }, (_, index) =>
      loggable.slice(index * LONGEST_TEXT, (index + 1) * LONGEST_TEXT),
    );
  },

  getChunkedUrlForLogging(): Record<string, string> {
    if (chunkedUrlForLogging.length === 0) return { url_0: '' };
    return Object.fromEntries(chunkedUrlForLogging.map((chunk, index) => [`url_${index}`, chunk]));
  },

  logW2aEvent: ({ name, payload }: { name: string; payload?: EventParams }) => logEvent(name, payload, 'all'),
  logCustomInstall: (params: EventParams) => logInstallOnce('wt_custom_install', params),
  logUserRecognized: (params: EventParams) => logInstallOnce('wt_user_recognized', params),
};
