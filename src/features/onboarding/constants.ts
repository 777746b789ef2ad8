/** The onboarding screens in their canonical order. */
export const ALL_ONBOARDING_ROUTES = [
  '/onboarding-intro',
  '/onboarding-get-started',
  '/onboarding-step-1',
  '/onboarding-step-2',
  '/onboarding-step-3',
  '/onboarding-step-4',
  '/onboarding-hard-rate',
  '/onboarding-notification',
] as const;

export const ONBOARDING_INTRO_ROUTES = ['/onboarding-intro'] as const;

export const ONBOARDING_STEP_ROUTES = [
  '/onboarding-step-1',
  '/onboarding-step-2',
  '/onboarding-step-3',
  '/onboarding-step-4',
] as const;

/** Account screens that open from onboarding, but are never a step of it. */
export const ONBOARDING_AUTH_ROUTES = [
  '/onboarding-login',
  '/onboarding-main-signup',
  '/onboarding-email-signup',
] as const;

export const ALL_ONBOARDING_PATHNAMES = [...ALL_ONBOARDING_ROUTES, ...ONBOARDING_AUTH_ROUTES] as const;

export const DEFAULT_ONBOARDING_PATHNAME = '/(onboarding)/onboarding-get-started';

/** Screens without the footer's button: account screens have buttons of their own. */
export const FOOTER_NON_VISIBLE_ROUTES: readonly string[] = ONBOARDING_AUTH_ROUTES;

/** Flows whose get-started screen has a button of its own, in place of the footer's. */
export const FOOTER_NON_VISIBLE_FLOW_VARIANT_FOR_GET_STARTED: readonly string[] = ['v2', 'v5'];
