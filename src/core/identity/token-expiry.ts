/** ID tokens name the second of their end in the second of their three parts. */
export function isExpired(token: string, now = Date.now()): boolean {
  try {
    const claims = token.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/');
    const { exp } = JSON.parse(atob(claims));
    return typeof exp === 'number' && exp * 1000 <= now;
  } catch {
    // Whether a token that says nothing of its end is good is for the server to tell.
    return false;
  }
}
