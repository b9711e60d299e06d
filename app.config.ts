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
  ios: {
    bundleIdentifier: 'com.pqzf.app',
    supportsTablet: false,
    infoPlist: {
      NSCameraUsageDescription: '用于拍摄房源、证件和凭证照片，以及扫码',
      NSMicrophoneUsageDescription: '用于录制房源视频的声音',
      NSPhotoLibraryUsageDescription: '用于选择要上传或发送的图片',
      NSPhotoLibraryAddUsageDescription: '用于把图片和海报保存到相册',
      NSLocationWhenInUseUsageDescription: '用于在地图上查找附近的房源和小区',
    },
  },
  android: { package: 'com.pqzf.app' },
  plugins: ['@maplibre/maplibre-react-native'],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
