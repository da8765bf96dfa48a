import type { ExpoConfig } from 'expo/config';

/**
 * Configuration of the phone app. Keys and ids come from the environment (see `.env.example`); without them
 * the app builds with those features off. This file cannot import settings or theme.
 */
const env = process.env;

const APP_ID = env.EXPO_PUBLIC_ANDROID_PACKAGE || 'com.zavito.app';
const BUILD_NUMBER = env.BUILD_NUMBER || '1';
const PRIMARY = '#FF6622';

const linkHosts = [
  env.EXPO_PUBLIC_SHARE_LINK_HOST || 'share.zavito.example',
  env.EXPO_PUBLIC_INVITE_LINK_HOST || 'invite.zavito.example',
];

/** The push plugins stop builds that lack one of the two service files. */
const withPush = Boolean(env.GOOGLE_SERVICES_JSON && env.GOOGLE_SERVICES_PLIST);
const notificationIcon = './phones/native/notification_icon.xml';
const pushPlugins: ExpoConfig['plugins'] = [
  '@react-native-firebase/app',
  ['@react-native-firebase/messaging', { android: { notificationIcon, notificationColor: PRIMARY } }],
];

/** Google calls the app back under its iOS client id, reversed. */
const googleCallbackScheme = `com.googleusercontent.apps.${
  env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.replace('.apps.googleusercontent.com', '') || 'none'
}`;

const texts = {
  camera: 'Take photos for your profile, chats and requests.',
  photos: 'Choose photos for your profile, chats and requests.',
  savePhotos: 'Save videos of your parcels.',
  location: 'Find restaurants and services near you and deliver to where you are.',
  // For videos in the feedback form. iOS closes an app that records one without such a text.
  microphone: 'Record videos for your feedback.',
  // Never shown. Apple wants it, because the package for positions could also ask for movements.
  motion: 'Zavito does not use your movements.',
};

/** Classes that releases for Android must keep, though no code names them. */
const extraProguardRules = `
# Of a part of the card sheet that is not included
-dontwarn com.stripe.android.pushProvisioning.**
# The gliding marker finds its position by name
-keep class com.google.android.gms.maps.model.Marker { *; }
# From the README of react-native-razorpay
-keepattributes *Annotation*
-dontwarn com.razorpay.**
-keep class com.razorpay.** {*;}
-optimizations !method/inlining/
-keepclasseswithmembers class * {
  public void onPayment*(...);
}
`;

const config: ExpoConfig = {
  name: 'Zavito',
  slug: 'zavito',
  scheme: 'zavito',
  version: '1.0.0',
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  experiments: { reactCompiler: true },
  extra: { buildNumber: BUILD_NUMBER },
  runtimeVersion: { policy: 'appVersion' },
  updates: env.UPDATES_URL ? { url: env.UPDATES_URL } : { enabled: false },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber: BUILD_NUMBER,
    appleTeamId: env.APPLE_TEAM_ID || undefined,
    config: { usesNonExemptEncryption: false },
    googleServicesFile: env.GOOGLE_SERVICES_PLIST || undefined,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      LSApplicationQueriesSchemes: ['whatsapp', 'tel', 'itms-apps'],
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    package: APP_ID,
    versionCode: Number(BUILD_NUMBER),
    allowBackup: false,
    googleServicesFile: env.GOOGLE_SERVICES_JSON || undefined,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: PRIMARY },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    permissions: [
      'CAMERA',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'POST_NOTIFICATIONS',
      'ACCESS_FINE_LOCATION',
      'ACCESS_COARSE_LOCATION',
    ],
    blockedPermissions: [
      // To read chosen photos of the gallery. Android's own picker needs no permission for them.
      'READ_MEDIA_VISUAL_USER_SELECTED',
      // Only iOS needs the microphone. Android's camera app records videos itself.
      'RECORD_AUDIO',
      // To display over other apps. Only the tools for development need it.
      'SYSTEM_ALERT_WINDOW',
    ],
  },
  plugins: [
    ['./phones/native/withOwnCode.ts', { notificationColor: PRIMARY }],
    [
      'expo-splash-screen',
      { image: './src/assets/app/splash.png', imageWidth: 200, backgroundColor: '#FFFFFF' },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-font',
    // Applies the light style on Android too.
    'expo-system-ui',
    'expo-apple-authentication',
    ...(withPush ? pushPlugins : []),
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleCallbackScheme }],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: env.EXPO_PUBLIC_APPLE_MERCHANT_ID ?? '', enableGooglePay: true },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: texts.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: texts.motion,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: texts.camera,
        photosPermission: texts.photos,
        microphonePermission: texts.microphone,
      },
    ],
    [
      'expo-media-library',
      { photosPermission: texts.photos, savePhotosPermission: texts.savePhotos, granularPermissions: [] },
    ],
    // Without any key, Android crashes when a map is shown; with a wrong one the map stays empty.
    ['react-native-maps', { androidGoogleMapsApiKey: env.ANDROID_MAPS_KEY || 'none' }],
    [
      'expo-build-properties',
      {
        // From iOS 27 on, an app without scenes ends at its launch.
        ios: { useFrameworks: 'dynamic', enableSceneSupport: true },
        android: {
          enableMinifyInReleaseBuilds: true,
          extraProguardRules,
          manifestQueries: {
            intent: ['whatsapp', 'tel', 'market', 'http', 'https'].map((scheme) => ({
              action: 'VIEW',
              data: { scheme },
            })),
          },
        },
      },
    ],
  ],
};
export default config;
