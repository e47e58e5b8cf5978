import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Түгээлт',
  slug: 'tugeelt',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: { package: 'mn.tugeelt.app' },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
