type TokenClaims = {
  /** Both in seconds by the identity service's clock: when the token was made, and the last sign-in. */
  iat?: number;
  auth_time?: number;
};

/** What an ID token says, in the second of its three parts. Nothing when it cannot be read. */
export function readClaims(token: string): TokenClaims {
  try {
    const claims = token.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/');
    return JSON.parse(atob(claims)) ?? {};
  } catch {
    return {};
  }
}
