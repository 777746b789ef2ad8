import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const config: ExpoConfig = {
  name: 'Verdlet',
  slug: 'verdlet',
  scheme: 'verdlet',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: {
    package: 'app.verdlet',
    versionCode: 230,
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [['expo-router', { asyncRoutes: { web: true, default: 'development' } }]],
  experiments: { reactCompiler: true, typedRoutes: false },
};

export default config;
