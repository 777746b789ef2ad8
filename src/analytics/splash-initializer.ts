/** The words in which "splash_initializer" tells which service started, and how that went. */
export const enums = {
  splashInitializerTypes: { REMOTECONFIG: 'remoteConfig', APPSFLYER: 'appsflyer' },
  opTypes: { SUCCESS: 'success', ERROR: 'error', REQUEST: 'request' },
} as const;
