import type { StateFolder } from '../state';
export class UserRecords {
  constructor(_state: StateFolder, _now: () => number) {}
  overview() {
    return { garden: {}, reminders: {} };
  }
  reset() {}
}
