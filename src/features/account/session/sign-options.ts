import { isAndroid } from '@/platform/os';

/** The ways to sign in, under the names that remote configuration lists them by. */
export const SocialSignOptions = {
  APPLE: 'apple',
  GOOGLE: 'google',
  FACEBOOK: 'facebook',
  MAIL: 'mail',
} as const;
export type SocialSignOption = (typeof SocialSignOptions)[keyof typeof SocialSignOptions];

/** The options to show, in the configured order. With nothing configured, all of them. */
export function getVisibleSignOptions<Option extends { id: SocialSignOption }>(
  options: Option[],
  configuredIds: readonly string[],
): Option[] {
  if (configuredIds.length === 0) return options;
  return options
    .filter(({ id }) => configuredIds.includes(id) && !(isAndroid && id === SocialSignOptions.APPLE))
    .sort((a, b) => configuredIds.indexOf(a.id) - configuredIds.indexOf(b.id));
}
