/*
 * Describes the events of an application for watching series, and derives from one table its
 * constants and two schemas. One schema covers just these events, while the other also takes those
 * that all applications share.
 */
import { number, payloadUnion, text } from '../collector/payload-union';
import { constantsOf, siblingPayload } from './catalogue';

/**
 * Identifies one episode of a series. The completion events add the episode count and the watch
 * time to it.
 */
const episode = { content_id: number, episode_order: number, episode_id: text };
/**
 * For an item picked from a list: it has its place in that list, order, and no episode_id.
 */
const listedItem = { content_id: number, episode_order: number, order: number };

/** Series, watched episode by episode. */
const events = {
  lnd_homepage: {},
  btn_home_search: {},
  btn_profile: {},
  btn_home_wallet: {},
  btn_home_account: {},
  btn_home_support: {},
  btn_home_login: {},
  btn_home_logout: {},
  btn_language_selector: { language: text },
  btn_play_now_on_cover_image: listedItem,
  btn_home_video: { ...listedItem, category_name: text },
  lnd_episodes: episode,
  episodes_watch_start: episode,
  episodes_watch_completed: { ...episode, episode_count: number, watch_time: number },
  episodes_watch_last_episode_completed: { ...episode, episode_count: number, watch_time: number },
  btn_episodes_like: episode,
  btn_episodes_save: episode,
  btn_episodes_share: episode,
  btn_episodes_episode_select: episode,
  btn_all_episodes: episode,
  btn_episodes_sub_select: { ...episode, selection: text },
  btn_episodes_quality_select: { ...episode, selection: text },
  btn_episodes_speed_select: { ...episode, selection: text },
  btn_episodes_next_episode: episode,
  btn_episodes_previous_episode: episode,
  btn_episodes_all_watch_now: { content_id: number },
  btn_episodes_all_save: { content_id: number },
  btn_all_episodes_share: { content_id: number },
  btn_episodes_all_episode_select: episode,
  btn_profile_my_list_select_drama: listedItem,
  btn_profile_recently_watched: listedItem,
  btn_account_info_update_save: {},
  btn_login_apple_sign_up: {},
  btn_login_google_sign_up: {},
};

export const EventsEnum = constantsOf(events);

/** Without the events that all applications share. */
export const zAppBasePayload = payloadUnion(events);
/**
 * The schema that payloads.ts registers for this application, for both its normal and its DEV
 * entry.
 */
export const zSiblingPayloadN = siblingPayload(events);
