import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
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
      LSApplicationQueriesSchemes: ['weixin'],
      NSCameraUsageDescription: '用于拍摄房源、证件和凭证照片，以及扫码',
      NSMicrophoneUsageDescription: '用于录制房源视频的声音',
      NSPhotoLibraryUsageDescription: '用于选择要上传或发送的图片',
      NSPhotoLibraryAddUsageDescription: '用于把图片和海报保存到相册',
      NSLocationWhenInUseUsageDescription: '用于在地图上查找附近的房源和小区',
    },
  },
  android: { package: 'com.pqzf.app' },
  plugins: ['@maplibre/maplibre-react-native', './scripts/withWebApp.js'],
  web: { bundler: 'metro', output: 'single' },
};

/** An Android app learns only of those that it names whether they are installed. */
export default withAndroidManifest(config, (result) => {
  const { manifest } = result.modResults;
  const weChat = { package: [{ $: { 'android:name': 'com.tencent.mm' } }] };
  manifest.queries = [...(manifest.queries ?? []), weChat];
  return result;
});
