import type { ExpoConfig } from 'expo/config';
import { version } from './src/core/version.json';

const config: ExpoConfig = {
  name: 'VUva',
  slug: 'pqzf-app',
  scheme: 'pqzf',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  ios: { bundleIdentifier: 'com.pqzf.app', supportsTablet: false },
  android: { package: 'com.pqzf.app' },
  plugins: ['@maplibre/maplibre-react-native'],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
