/*
 * Builds the one object through which the services share their state. The stores get the same
 * state folder, and those that deal with time also get the same clock, so settings must be opened
 * before them.
 */
import { UserRecords } from './api/user-records';
import { Database } from './database/database';
import { Files } from './files';
import { Log } from './log';
import { openSettings } from './settings';
import { Accounts } from './sign-in/accounts';
import { StateFolder } from './state';

export type World = ReturnType<typeof createWorld>;

/** Everything that the services know. */
export function createWorld(folder: string | null) {
  const state = new StateFolder(folder);
  const settings = openSettings(state);
  // The setting is read at each call, so a clock set later takes effect at once.
  const now = () => (settings.value.clock ? Date.parse(settings.value.clock) : Date.now());
  const accounts = new Accounts(state, now);
  const database = new Database(state);
  const files = new Files(state, now);
  const records = new UserRecords(state, now);
  const log = new Log();
  const deviceListeners = new Set<() => void>();

  return {
    settings,
    now,
    accounts,
    database,
    files,
    records,
    log,
    deviceListeners,
    reset() {
      settings.reset();
      accounts.reset();
      database.reset();
      files.reset();
      records.reset();
      log.clear();
      // Told last, after each store's reset has been called.
      for (const tell of deviceListeners) tell();
    },
  };
}
