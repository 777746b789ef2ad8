import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

// The faces under the names that text styles ask for; each is a family of its own, so its weight counts as normal.
const faces = {
  Ultralight: '200ExtraLight',
  Light: '300Light',
  Regular: '400Regular',
  Medium: '500Medium',
  Semibold: '600SemiBold',
  Bold: '700Bold',
  Heavy: '800ExtraBold',
  Black: '900Black',
};
const font = (fontFamily: string, cut: string) => ({
  fontFamily,
  fontDefinitions: [{ path: `node_modules/@expo-google-fonts/inter/${cut}/Inter_${cut}.ttf`, weight: 400 }],
});
const fonts = [
  font('SF-Pro-Display', faces.Regular),
  ...Object.entries(faces).flatMap(([name, cut]) => [
    font(`SF-Pro-Display-${name}`, cut),
    font(`SF-Pro-Display-${name}Italic`, `${cut}_Italic`),
  ]),
];

const buildNumber = 230;

const config: ExpoConfig = {
  name: 'Verdlet',
  slug: 'verdlet',
  scheme: 'verdlet',
  version,
  icon: './assets/icon/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  // It shows between two pages on their way. Android's own is dark where the phone is.
  backgroundColor: '#F8F8F8',
  platforms: ['android', 'web'],
  android: {
    package: 'app.verdlet',
    versionCode: buildNumber,
    adaptiveIcon: {
      foregroundImage: './assets/icon/adaptive-foreground.png',
      backgroundImage: './assets/icon/adaptive-background.png',
      monochromeImage: './assets/icon/adaptive-monochrome.png',
    },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE ?? './google-services.json',
    permissions: ['android.permission.READ_CALENDAR', 'android.permission.WRITE_CALENDAR'],
    // Libraries ask for them, for what this application doesn't do.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon/favicon.png' },
  // A browser is told neither versionCode nor anything else of `android`.
  extra: { buildNumber: String(buildNumber) },
  plugins: [
    './tools/android-project',
    'expo-router',
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
    [
      'onesignal-expo-plugin',
      {
        mode: process.env.PUSH_MODE ?? 'development',
        smallIcons: ['./assets/icon/notification.png'],
        smallIconAccentColor: '#0FA463',
      },
    ],
    ['react-native-appsflyer', {}],
    [
      'react-native-fbsdk-next',
      {
        appID: process.env.EXPO_PUBLIC_SOCIAL_APP_ID || '0',
        clientToken: process.env.SOCIAL_CLIENT_TOKEN || '0',
        displayName: 'Verdlet',
        scheme: `fb${process.env.EXPO_PUBLIC_SOCIAL_APP_ID || '0'}`,
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ],
    // The scanner only stays out of a camera module that is compiled with the application: see package.json.
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
    ['expo-image-picker', { microphonePermission: false }],
    'expo-calendar',
    'expo-location',
    // Android keeps nothing there, and its backup rules would clash with those of the attribution service.
    ['expo-secure-store', { configureAndroidBackup: false }],
    'expo-localization',
    ['expo-font', { android: { fonts } }],
    'expo-video',
    'expo-web-browser',
    [
      'expo-splash-screen',
      { image: './assets/icon/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-quick-actions',
      {
        androidIcons: {
          identify: { foregroundImage: './assets/icon/adaptive-foreground.png', backgroundColor: '#0FA463' },
        },
      },
    ],
  ],
  experiments: { reactCompiler: true, typedRoutes: true },
};

export default config;
