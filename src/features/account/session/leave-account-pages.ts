import { getState } from '@/core/app-store';
import { ALL_ONBOARDING_PATHNAMES } from '@/features/onboarding/constants';
import { ACCOUNT_PATHNAMES } from '../constants';

const pages = new Set<string>([...ACCOUNT_PATHNAMES, ...ALL_ONBOARDING_PATHNAMES]);

/** Leads on after a change of account. Whoever went elsewhere while it was under way stays there. */
export function leaveAccountPages(leave: () => void) {
  if (pages.has(getState().analytics.currentPathname ?? '')) leave();
}
