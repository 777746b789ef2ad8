/** Pages that say themselves what went wrong, and keep what was typed. */
export const ACCOUNT_PATHNAMES = [
  '/login',
  '/main-auth',
  '/signup',
  '/reset-password',
  '/delete-account',
] as const;
