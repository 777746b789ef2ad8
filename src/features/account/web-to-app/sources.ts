/** How a web link reached the application, under the name that its events begin with. */
export type W2aSource = 'udl' | 'clipboard';

/** What events and the sign-in call each source. */
export const ReferrerParamMapper = { udl: 'deeplink', clipboard: 'clipboard' } as const satisfies Record<
  W2aSource,
  string
>;

/** A link of the web shop names the product somewhere. */
export const PRODUCT = 'verdlet';
