/** The four tabs: a value is both the route inside "(tabs)" and the key of the tab's label. */
export const TabRoutes = {
  HOME: 'home',
  MY_GARDEN: 'my-garden',
  ASK_BOTANIST: 'ask-botanist',
  PROFILE: 'profile',
} as const;

export type TabRoutes = (typeof TabRoutes)[keyof typeof TabRoutes];
