import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version: '1.0.0',
  scheme: 'velmora',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#E9DBB8',
  icon: './assets/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: process.env.ANDROID_PACKAGE ?? 'example.velmora.app',
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    adaptiveIcon: { foregroundImage: './assets/images/adaptive-icon.png', backgroundColor: '#6E1A16' },
    permissions: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS'],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
  },
  web: {
    bundler: 'metro',
    output: 'single',
    favicon: './assets/images/favicon.png',
    lang: 'bg',
    themeColor: '#3E2723',
    description:
      'Открий България стъпка по стъпка: 219 национални туристически обекта, печати, герои, легенди и исторически маршрути.',
  },
  plugins: [
    // Routes come with the app: a tab must open without a network too. What is heavy behind them loads by itself.
    'expo-router',
    [
      'expo-splash-screen',
      { image: './assets/images/splash.png', imageWidth: 160, backgroundColor: '#E9DBB8' },
    ],
    'expo-secure-store',
    'expo-font',
    'expo-image',
    'expo-audio',
    'expo-asset',
    'expo-web-browser',
    ['expo-location', { isAndroidBackgroundLocationEnabled: false }],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-notifications', { color: '#C8A84E' }],
  ],
};

export default config;
