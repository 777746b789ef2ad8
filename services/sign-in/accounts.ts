/*
 * Keeps user accounts in one saved shelf and issues the signed tokens that stand for them. Both
 * kinds of token are signed with the secret on that shelf, so they can be checked without being
 * stored. An ID token counts until its expiry time, a refresh token for as long as the user's
 * session stays the same. Changes to an account go through the class, which alters the user object
 * in place and then saves the shelf.
 */
import { createHmac, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Shelf, StateFolder } from '../state';

export interface Provider {
  providerId: string;
  rawId: string;
  email?: string;
  displayName?: string;
  photoUrl?: string;
}

export interface User {
  uid: string;
  email?: string;
  emailVerified: boolean;
  /**
   * Absent for accounts that never set a password; isPassword then answers false for whatever is
   * tried.
   */
  password?: { salt: string; hash: string };
  displayName?: string;
  photoUrl?: string;
  /**
   * Order matters: the last entry is the one that idToken names as the sign-in provider.
   */
  providers: Provider[];
  /**
   * In milliseconds, as now() gives them; idToken divides by 1000 because token claims count
   * seconds.
   */
  createdAt: number;
  lastLoginAt: number;
  /** Part of every refresh token, so that a new one makes the old tokens worthless. */
  session: string;
  /** Anonymous accounts whose garden, chats and photos this one has taken over. */
  formerUids: string[];
}

interface AccountsState {
  secret: string;
  users: Record<string, User>;
}

const TOKEN_SECONDS = 3600;
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export class Accounts {
  private readonly shelf: Shelf<AccountsState>;

  constructor(
    state: StateFolder,
    readonly now: () => number,
  ) {
    this.shelf = state.shelf('accounts', () => ({ secret: randomBytes(32).toString('hex'), users: {} }));
    // The secret must outlive a restart even when nobody has signed up yet.
    this.shelf.save();
  }

  get users(): User[] {
    return Object.values(this.shelf.value.users);
  }

  find(uid: string): User | undefined {
    // The uid can come out of a token, so a name such as "constructor" must not find something
    // inherited from Object.
    return Object.hasOwn(this.shelf.value.users, uid) ? this.shelf.value.users[uid] : undefined;
  }

  findByEmail(email: string): User | undefined {
    // Only the argument is lower-cased, so whoever stores an address must lower-case it first, or
    // it will not be found here.
    return this.users.find((user) => user.email === email.toLowerCase());
  }

  create(details: Partial<User> = {}): User {
    const now = this.now();
    // The base64url alphabet has no dot, so the uid stays in one piece when checkRefreshToken
    // splits a token at its dots.
    const uid = randomBytes(21).toString('base64url');
    const user: User = {
      uid,
      emailVerified: false,
      providers: [],
      createdAt: now,
      lastLoginAt: now,
      session: newSession(),
      formerUids: [],
      ...details,
    };
    this.shelf.value.users[uid] = user;
    this.shelf.save();
    return user;
  }

  change(user: User, details: Partial<User>): void {
    // A key that is present with the value undefined overwrites too, which is how a caller clears
    // a field.
    Object.assign(user, details);
    this.shelf.save();
  }

  remove(user: User): void {
    delete this.shelf.value.users[user.uid];
    this.shelf.save();
  }

  reset(): void {
    this.shelf.reset();
  }

  /** True when something kept under `uid` belongs to the user: their own, or taken over at sign-in. */
  owns(user: User, uid: string): boolean {
    return user.uid === uid || user.formerUids.includes(uid);
  }

  idToken(user: User): string {
    const issuedAt = Math.floor(this.now() / 1000);
    const claims = {
      iss: 'https://securetoken.google.com/verdlet',
      aud: 'verdlet',
      auth_time: Math.floor(user.lastLoginAt / 1000),
      user_id: user.uid,
      sub: user.uid,
      iat: issuedAt,
      exp: issuedAt + TOKEN_SECONDS,
      name: user.displayName,
      email: user.email,
      email_verified: user.emailVerified,
      firebase: { identities: {}, sign_in_provider: user.providers.at(-1)?.providerId ?? 'anonymous' },
    };
    const content = `${HEADER}.${encode(claims)}`;
    return `${content}.${this.sign(content)}`;
  }

  /** The user for whom a token was issued, or why it does not count. */
  check(token: string | undefined): User | 'missing' | 'invalid' | 'expired' {
    if (!token) return 'missing';
    const [header, payload, signature] = token.split('.');
    // A refresh token is signed as well, but carries another first part.
    if (header !== HEADER || !payload || !signature) return 'invalid';
    // The signature is compared before the payload is parsed, so JSON.parse sees only text that
    // was signed with this secret.
    if (!same(signature, this.sign(`${header}.${payload}`))) return 'invalid';
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8')) as {
      sub: string;
      exp: number;
    };
    // A token issued at 10,500 ms has iat 10 and exp 3610, and counts as expired from 3,610,000 ms
    // on.
    if (claims.exp * 1000 <= this.now()) return 'expired';
    return this.find(claims.sub) ?? 'invalid';
  }

  refreshToken(user: User): string {
    const content = `${user.uid}.${user.session}`;
    return `${content}.${this.sign(content)}`;
  }

  checkRefreshToken(token: string): User | undefined {
    // Missing parts become empty strings, so a malformed token fails the comparison below instead
    // of throwing.
    const [uid = '', session = '', signature = ''] = token.split('.');
    const user = this.find(uid);
    const isGenuine = same(signature, this.sign(`${uid}.${session}`));
    return isGenuine && user?.session === session ? user : undefined;
  }

  private sign(content: string): string {
    return createHmac('sha256', this.shelf.value.secret).update(content).digest('base64url');
  }
}

export function newSession(): string {
  return randomBytes(9).toString('base64url');
}

/**
 * Without a salt a fresh one is made for a new password; isPassword passes the stored salt to get
 * a comparable hash.
 */
export function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return { salt, hash: scryptSync(password, salt, 32).toString('hex') };
}

export function isPassword(user: User, password: string): boolean {
  return !!user.password && same(user.password.hash, hashPassword(password, user.password.salt).hash);
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

function same(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)];
  // timingSafeEqual throws on buffers of different length, so the lengths are compared first.
  return left.length === right.length && timingSafeEqual(left, right);
}
