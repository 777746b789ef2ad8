/*
 * Answers the sign-in calls by reading and changing the accounts kept in Accounts. A handler finds
 * its user by ID token, email or provider identity, applies the change, and mostly replies through
 * session, which issues new tokens from the user as it then stands. Bad input is thrown as a
 * failure carrying the service's code, before anything is changed. currentPath translates the
 * older call names into these routes, and tokenRoutes exchanges a refresh token for a new ID
 * token.
 */
import { type Call, jsonRecord, Refusal, type Reply, routes } from '../http';
import { type Accounts, hashPassword, isPassword, newSession, type Provider, type User } from './accounts';

/** An account can only be deleted by somebody who has just signed in to it. */
const RECENT_SIGN_IN = 5 * 60 * 1000;

/**
 * The REST calls of the hosted identity service, as its client SDKs make them. Failures carry the service's
 * own codes, which the SDKs turn into theirs ("EMAIL_EXISTS" becomes "auth/email-already-in-use").
 */
export const identityRoutes = routes<Accounts>({
  'POST /v1/accounts:signUp': (call, _, accounts) => {
    const { email, password, displayName, idToken } = texts(call);
    // With neither field the account is anonymous. If just one is given, the call goes on and
    // newCredentials refuses it.
    if (!email && !password) return session(accounts, accounts.create());
    // Checked before an account is created, so that a refused email or password leaves no empty
    // account behind.
    const credentials = newCredentials(accounts, email, password);
    const current = idToken ? signedIn(accounts, idToken) : undefined;
    // With an ID token the current account gains the credentials and keeps its uid, so what is
    // stored under that uid remains its own. The displayName is used only for a new account.
    const user = current ?? accounts.create({ displayName });
    accounts.change(user, {
      ...credentials,
      providers: withProvider(user, emailProvider(credentials.email)),
    });
    return session(accounts, user);
  },

  'POST /v1/accounts:signInWithPassword': (call, _, accounts) => {
    const { email = '', password = '' } = texts(call);
    requireEmail(email);
    if (!password) throw failure('MISSING_PASSWORD');
    const user = accounts.findByEmail(email);
    if (!user) throw failure('EMAIL_NOT_FOUND');
    if (!isPassword(user, password)) throw failure('INVALID_PASSWORD');
    // Must come before session, since the ID token takes its auth_time from lastLoginAt.
    accounts.change(user, { lastLoginAt: accounts.now() });
    return session(accounts, user, { registered: true });
  },

  'POST /v1/accounts:signInWithIdp': (call, _, accounts) => {
    const { postBody = '', idToken } = texts(call);
    const provider = readProvider(new URLSearchParams(postBody));
    // Matched by the provider's own id and not by email, so the account is still found after
    // either address has changed.
    const known = accounts.users.find((user) =>
      user.providers.some(
        ({ providerId, rawId }) => providerId === provider.providerId && rawId === provider.rawId,
      ),
    );
    // A token means that the caller wants to link this identity to their account, which is refused
    // once an account holds it.
    if (idToken && known) throw failure('FEDERATED_USER_ID_ALREADY_LINKED');
    const current = idToken ? signedIn(accounts, idToken) : known;
    const namesake = provider.email ? accounts.findByEmail(provider.email) : undefined;
    // Google vouches for its addresses, Facebook does not: its account might be somebody else's.
    if (
      !current &&
      provider.providerId === 'facebook.com' &&
      namesake &&
      hasProvider(namesake, 'google.com')
    ) {
      const { email, providerId } = provider;
      // A reply without tokens and not a failure: nobody is signed in and no account is changed.
      return { body: { needConfirmation: true, email, providerId, verifiedProvider: ['google.com'] } };
    }
    // The order of preference is the token's user or the account that holds this identity, then
    // the account with the same email, then a new one.
    const user = current ?? namesake;
    const account = user || accounts.create();
    // What the account already has wins over the profile, so a sign-in fills gaps but does not
    // overwrite a name the user chose.
    accounts.change(account, {
      email: account.email ?? provider.email,
      emailVerified: true,
      displayName: account.displayName ?? provider.displayName,
      photoUrl: account.photoUrl ?? provider.photoUrl,
      providers: withProvider(account, provider),
      lastLoginAt: accounts.now(),
    });
    const { providerId, rawId } = provider;
    return session(accounts, account, {
      providerId,
      federatedId: rawId,
      isNewUser: !user,
      rawUserInfo: JSON.stringify(provider),
    });
  },

  'POST /v1/accounts:lookup': (call, _, accounts) => {
    const user = signedIn(accounts, texts(call).idToken);
    return { body: { kind: 'identitytoolkit#GetAccountInfoResponse', users: [describe(user)] } };
  },

  'POST /v1/accounts:update': (call, _, accounts) => {
    const { idToken, displayName, photoUrl, email, password } = texts(call);
    const user = signedIn(accounts, idToken);
    // Read from the raw record because texts keeps only strings and would drop this array.
    const removed = jsonRecord(call).deleteAttribute;
    const isRemoved = (name: string) => Array.isArray(removed) && removed.includes(name);
    const changes: Partial<User> = {};
    if (displayName !== undefined) changes.displayName = displayName;
    if (photoUrl !== undefined) changes.photoUrl = photoUrl;
    // The key is set to undefined on purpose: Object.assign then clears the field. Coming after
    // the assignments above, a removal wins over a new value in the same call.
    if (isRemoved('DISPLAY_NAME')) changes.displayName = undefined;
    if (isRemoved('PHOTO_URL')) changes.photoUrl = undefined;
    // The user's own address in other capitals is skipped, because freeEmail would find this very
    // account and answer EMAIL_EXISTS.
    if (email && email.toLowerCase() !== user.email) changes.email = freeEmail(accounts, email);
    if (password !== undefined) {
      changes.password = newPassword(password);
      // Refresh tokens issued before the password change stop working; the reply below carries one
      // for the new session.
      changes.session = newSession();
    }
    accounts.change(user, changes);
    // Done after the first change, so that the password provider is built from the new email and
    // replaces the entry with the old one.
    if (user.email && user.password) {
      accounts.change(user, { providers: withProvider(user, emailProvider(user.email)) });
    }
    return session(accounts, user, describe(user));
  },

  'POST /v1/accounts:delete': (call, _, accounts) => {
    const user = signedIn(accounts, texts(call).idToken);
    // The limit is 300,000 ms since the last login; exactly that age still passes. Refreshing a
    // token does not move lastLoginAt, so only a new sign-in helps.
    if (accounts.now() - user.lastLoginAt > RECENT_SIGN_IN) throw failure('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
    accounts.remove(user);
    return { body: { kind: 'identitytoolkit#DeleteAccountResponse' } };
  },

  'POST /v1/accounts:sendOobCode': (call, _, accounts) => {
    const { requestType, email = '', idToken } = texts(call);
    if (requestType === 'PASSWORD_RESET') {
      requireEmail(email);
      if (!accounts.findByEmail(email)) throw failure('EMAIL_NOT_FOUND');
    } else {
      // Other kinds of request concern the caller's own account and need a valid ID token, while a
      // password reset must work for somebody signed out.
      signedIn(accounts, idToken);
    }
    return { body: { kind: 'identitytoolkit#GetOobConfirmationCodeResponse', email } };
  },
});

/** The phones' SDKs know the same calls by older names. */
const OLDER_NAMES: Record<string, string> = {
  signupNewUser: 'signUp',
  verifyPassword: 'signInWithPassword',
  verifyAssertion: 'signInWithIdp',
  getAccountInfo: 'lookup',
  setAccountInfo: 'update',
  deleteAccount: 'delete',
  getOobConfirmationCode: 'sendOobCode',
};

export function currentPath(path: string): string {
  // Only the last part of the path counts: one ending in "/verifyPassword" becomes
  // "/v1/accounts:signInWithPassword".
  return `/v1/accounts:${OLDER_NAMES[path.split('/').at(-1) ?? '']}`;
}

export const tokenRoutes = routes<Accounts>({
  'POST /v1/token': (call, _, accounts) => {
    // Browsers send a form, phones JSON.
    const isForm = !call.headers['content-type']?.includes('json');
    const refreshToken = isForm
      ? (new URLSearchParams(call.body.toString('utf8')).get('refresh_token') ?? '')
      : (texts(call).refreshToken ?? '');
    // The refresh token is handed back unchanged below, so it can be used again until the session
    // changes or the account is removed.
    const user = accounts.checkRefreshToken(refreshToken);
    if (!user) throw failure('TOKEN_EXPIRED');
    const idToken = accounts.idToken(user);
    return {
      body: {
        access_token: idToken,
        id_token: idToken,
        refresh_token: refreshToken,
        expires_in: '3600',
        token_type: 'Bearer',
        user_id: user.uid,
        project_id: 'verdlet',
      },
    };
  },
});

/**
 * The fields of `more` are spread first, so the account's own values win where both have a key.
 */
function session(accounts: Accounts, user: User, more: object = {}): Reply {
  return {
    body: {
      ...more,
      localId: user.uid,
      email: user.email,
      emailVerified: user.emailVerified,
      displayName: user.displayName,
      photoUrl: user.photoUrl,
      idToken: accounts.idToken(user),
      refreshToken: accounts.refreshToken(user),
      expiresIn: '3600',
    },
  };
}

function describe(user: User) {
  return {
    localId: user.uid,
    email: user.email,
    emailVerified: user.emailVerified,
    displayName: user.displayName,
    photoUrl: user.photoUrl,
    createdAt: String(user.createdAt),
    lastLoginAt: String(user.lastLoginAt),
    providerUserInfo: user.providers.map(({ rawId, ...provider }) => ({
      ...provider,
      rawId,
      federatedId: rawId,
      displayName: provider.displayName ?? user.displayName,
    })),
  };
}

/** The SDKs hand over a provider's token; here it is the scripted profile itself, as JSON text. */
function readProvider(form: URLSearchParams): Provider {
  const providerId = form.get('providerId') ?? '';
  // When both tokens are sent, the ID token is the one that is read.
  const token = form.get('id_token') ?? form.get('access_token') ?? '';
  let profile: Record<string, unknown>;
  try {
    profile = JSON.parse(token);
  } catch {
    throw failure('INVALID_IDP_RESPONSE : the token must be the profile as JSON text');
  }
  // The optional chaining covers the JSON text "null", which parses without an error. Values that
  // are not strings count as missing.
  const text = (key: string) => (typeof profile?.[key] === 'string' ? (profile[key] as string) : undefined);
  // Lower-cased here because findByEmail expects stored addresses in that form.
  const email = text('email')?.toLowerCase();
  // A profile without "sub" is identified by its email, so a different email then means a
  // different identity.
  const rawId = text('sub') ?? email;
  if (!providerId || !rawId) throw failure('INVALID_IDP_RESPONSE : the profile needs "sub" or "email"');
  return { providerId, rawId, email, displayName: text('name'), photoUrl: text('picture') };
}

const hasProvider = (user: User, id: string) => user.providers.some(({ providerId }) => providerId === id);

function withProvider(user: User, provider: Provider): Provider[] {
  // Keeps one entry for each provider id and puts the new one last, where idToken looks for the
  // sign-in provider. The result is a new array; the user's own stays as it was until change is
  // called.
  return [...user.providers.filter(({ providerId }) => providerId !== provider.providerId), provider];
}

function emailProvider(email: string): Provider {
  return { providerId: 'password', rawId: email, email };
}

/**
 * The empty defaults turn a missing field into a refusal. The email is checked first, so when both
 * are bad the caller hears about the email.
 */
function newCredentials(accounts: Accounts, email = '', password = '') {
  return { email: freeEmail(accounts, email), password: newPassword(password) };
}

function freeEmail(accounts: Accounts, email: string): string {
  requireEmail(email);
  if (accounts.findByEmail(email)) throw failure('EMAIL_EXISTS');
  return email.toLowerCase();
}

function newPassword(password: string) {
  if (!password) throw failure('MISSING_PASSWORD');
  if (password.length < 6) throw failure('WEAK_PASSWORD : Password should be at least 6 characters');
  return hashPassword(password);
}

function requireEmail(email: string): void {
  if (!/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email)) throw failure('INVALID_EMAIL');
}

function signedIn(accounts: Accounts, idToken: string | undefined): User {
  const user = accounts.check(idToken);
  // Kept apart from the other refusals so that a client can tell an outdated token from one that
  // was never good. A missing token is reported as invalid.
  if (user === 'expired') throw failure('TOKEN_EXPIRED');
  if (typeof user === 'string') throw failure('INVALID_ID_TOKEN');
  return user;
}

function texts(call: Call): Record<string, string | undefined> {
  // A number or null sent where text belongs is dropped, so handlers treat it just like a field
  // that was left out.
  const entries = Object.entries(jsonRecord(call)).filter(([, value]) => typeof value === 'string');
  return Object.fromEntries(entries) as Record<string, string>;
}

function failure(message: string): Refusal {
  return new Refusal(400, {
    error: { code: 400, message, errors: [{ message, domain: 'global', reason: 'invalid' }] },
  });
}
