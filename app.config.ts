import type { ExpoConfig } from 'expo/config';
import { version } from './src/core/version.json';

const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);

const config: ExpoConfig = {
  name: 'VUva',
  slug: 'pqzf-app',
  scheme: 'pqzf',
  version,
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: 'com.pqzf.app',
    supportsTablet: false,
    userInterfaceStyle: 'light',
    infoPlist: {
      // The system's own pages within the app speak the app's language.
      CFBundleDevelopmentRegion: 'zh-Hans',
      // Wide tables turn the phone; an iPhone refuses what is not named here.
      UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait', 'UIInterfaceOrientationLandscapeLeft'],
      LSApplicationQueriesSchemes: ['weixin', 'tel'],
      NSCameraUsageDescription: '用于拍摄房源、证件和凭证照片，以及扫码',
      // Asked for by the libraries' mere presence: nothing is recorded yet.
      NSMicrophoneUsageDescription: '用于录制房源视频的声音',
      NSPhotoLibraryUsageDescription: '用于选择要上传或发送的图片',
      NSPhotoLibraryAddUsageDescription: '用于把图片和海报保存到相册',
      NSLocationWhenInUseUsageDescription: '用于在地图上查找附近的房源和小区',
    },
  },
  android: {
    package: 'com.pqzf.app',
    // Stores and phones take only a greater number for the newer one.
    versionCode: major * 10_000 + minor * 100 + patch,
    adaptiveIcon: {
      foregroundImage: './assets/iconForeground.png',
      monochromeImage: './assets/iconForeground.png',
      backgroundColor: '#337DE0',
    },
    // Sessions and chats stay on the phone.
    allowBackup: false,
    // Brought by libraries and the template, for what the app does not do.
    blockedPermissions: [
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
    ],
  },
  plugins: [
    '@maplibre/maplibre-react-native',
    ['expo-location', { locationAlwaysPermission: false, locationAlwaysAndWhenInUsePermission: false }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-splash-screen', { image: './assets/opening.png', imageWidth: 120, backgroundColor: '#FFFFFF' }],
    './scripts/withWebApp.js',
    './scripts/withOtherApps.js',
    './scripts/withLightTheme.js',
  ],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
