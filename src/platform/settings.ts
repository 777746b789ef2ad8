import { Platform } from 'react-native';

// A phone reaches the local services through `adb reverse`; a browser finds them where the page came from.
const servicesUrl =
  process.env.EXPO_PUBLIC_SERVICES_URL ??
  (Platform.OS === 'web' && typeof location !== 'undefined' ? location.origin : 'http://localhost:8080');

const usesHostedProject = process.env.EXPO_PUBLIC_HOSTED_PROJECT === 'true';
/** Good for links of one's own making: those of the real web shop are enciphered with its own key. */
const localOnly = (value: string) => (usesHostedProject ? '' : value);

/**
 * Addresses, keys and ids that differ between deployments, each set by its `EXPO_PUBLIC_…` variable.
 * Without any, the application talks to the local services, and a service whose key is empty is not started.
 */
export const settings = {
  servicesUrl,
  apiUrl: process.env.EXPO_PUBLIC_API_URL ?? `${servicesUrl}/api`,
  collectorUrl: process.env.EXPO_PUBLIC_COLLECTOR_URL ?? `${servicesUrl}/collector`,
  remoteConfigUrl: process.env.EXPO_PUBLIC_REMOTE_CONFIG_URL ?? `${servicesUrl}/config`,

  /** On: sign-in, database and files are those of the hosted Firebase project, not the local services. */
  usesHostedProject,
  signInUrl: process.env.EXPO_PUBLIC_SIGN_IN_URL ?? servicesUrl,
  databaseUrl: process.env.EXPO_PUBLIC_DATABASE_URL ?? `${servicesUrl}?ns=verdlet`,
  fileStoreUrl: process.env.EXPO_PUBLIC_FILE_STORE_URL ?? servicesUrl,
  fileStoreBucket: process.env.EXPO_PUBLIC_FILE_STORE_BUCKET ?? 'verdlet',
  projectId: process.env.EXPO_PUBLIC_PROJECT_ID ?? 'verdlet',
  projectApiKey: process.env.EXPO_PUBLIC_PROJECT_API_KEY ?? 'local',
  projectAppId: process.env.EXPO_PUBLIC_PROJECT_APP_ID ?? 'verdlet',

  /** Holds the privacy policy, the terms of use and the interview booking page. */
  websiteUrl: process.env.EXPO_PUBLIC_WEBSITE_URL ?? servicesUrl,
  picturesUrl: process.env.EXPO_PUBLIC_PICTURES_URL ?? `${servicesUrl}/pictures`,
  supportAddress: process.env.EXPO_PUBLIC_SUPPORT_ADDRESS ?? 'support@verdlet.app',
  playStoreUrl:
    process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? 'https://play.google.com/store/apps/details?id=app.verdlet',
  appStoreUrl: process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/app/verdlet',

  /** What the addresses and passwords in web links are enciphered with: 24 and 12 characters. */
  w2aCredentialKey: process.env.EXPO_PUBLIC_W2A_CREDENTIAL_KEY ?? localOnly('0123456789abcdefghijklmn'),
  w2aCredentialIv: process.env.EXPO_PUBLIC_W2A_CREDENTIAL_IV ?? localOnly('abcdefghijkl'),

  attributionKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? '',
  pushAppId: process.env.EXPO_PUBLIC_PUSH_APP_ID ?? '',
  /** Set the recording project's masking to "Strict", or it records chats, notes and photos. */
  recordingProjectId: process.env.EXPO_PUBLIC_RECORDING_PROJECT_ID ?? '',
  socialAppId: process.env.EXPO_PUBLIC_SOCIAL_APP_ID ?? '',
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
};
