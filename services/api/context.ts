import { type Call, Refusal, type Reply } from '../http';
import type { User } from '../sign-in/accounts';
import type { World } from '../world';
import type { UserRecord } from './user-records';

/** One request to the REST server, with the rights of whoever sent it. */
export class ApiContext {
  constructor(
    readonly world: World,
    private readonly call: Call,
  ) {}

  get origin(): string {
    return this.call.origin;
  }

  /** The signed-in user; without a valid token the request ends here. */
  get user(): User {
    const user = this.world.accounts.check(this.token);
    if (typeof user === 'string') throw this.refusal(401, `token_${user}`);
    return user;
  }

  get record(): UserRecord {
    return this.world.records.of(this.user.uid);
  }

  /** What is shown to everybody may still say what the caller has of it. */
  get recordIfAny(): UserRecord | undefined {
    return typeof this.world.accounts.check(this.token) === 'string' ? undefined : this.record;
  }

  get time(): string {
    return this.world.records.time();
  }

  ok(data: unknown, more: object = {}): Reply {
    return { body: { success: true, time: this.time, data, ...more } };
  }

  /** The machine code stands in "data", where the application looks for it. */
  refusal(status: number, code: string): Refusal {
    return new Refusal(status, { success: false, time: this.time, data: code });
  }

  find<T>(items: T[], isWanted: (item: T) => boolean): T {
    return this.found(items.find(isWanted));
  }

  found<T>(item: T | undefined): T {
    if (!item) throw this.refusal(404, 'not_found');
    return item;
  }

  private get token(): string | undefined {
    const token = this.call.headers['x-token'];
    return typeof token === 'string' ? token : undefined;
  }
}
