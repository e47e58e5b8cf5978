import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Түгээлт',
  slug: 'tugeelt',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  android: {
    package: 'mn.tugeelt.app',
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#ff8826' },
    permissions: [
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
      'CAMERA',
      'BLUETOOTH_CONNECT',
      'POST_NOTIFICATIONS',
      'USE_BIOMETRIC',
    ],
    blockedPermissions: ['RECORD_AUDIO'],
  },
  plugins: [
    // Back offices are reached by plain "http://", which release builds refuse by default.
    ['expo-build-properties', { android: { usesCleartextTraffic: true } }],
    [
      'expo-notifications',
      { icon: './assets/notification.png', color: '#ff8826', defaultChannel: 'fex7-suvag' },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    'expo-location',
    'expo-local-authentication',
    'expo-secure-store',
    '@maplibre/maplibre-react-native',
  ],
};

export default config;
