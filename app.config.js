// What a build is told from outside. A key that is not set stays empty.
const CONFIGURATION_KEYS = [
  'API_URL',
  'GRAPHQL_API_URL',
  'TIDERA_ENV',
  'WEB_AUTH_PASSTHROUGH_API_URL',
  'IN_APP_LABS_RELATIVE_URL',
  'IN_APP_CONSENT_FORM',
  'IN_APP_DEXCOM_CONNECT_RELATIVE_URL',
  // Sign-in service
  'AWS_USER_POOL_ID',
  'AWS_USER_POOL_MOBILE_CLIENT_ID',
  'AWS_USER_POOL_ENDPOINT',
  // Monitoring, analytics and support chat
  'DATADOG_APPLICATION_ID',
  'DATADOG_CLIENT_TOKEN',
  'DATADOG_URL',
  'POSTHOG_WRITEONLY_API_KEY',
  'POSTHOG_PROGRAMS_SURVEY_ID',
  'POSTHOG_CHECK_IN_SUGGESTION_SURVEY_ID',
  'POSTHOG_URL',
  'HELPSCOUT_BEACON_ID',
  'HELPSCOUT_BEACON_ID_UK',
  'HELPSCOUT_URL',
  // Food database and CMS
  'NUTRITIONIX_APP_ID',
  'NUTRITIONIX_APP_KEY',
  'NUTRITIONIX_URL',
  'STORYBLOK_PUBLIC_API_KEY',
  'STORYBLOK_PREVIEW_API_KEY',
  'STORYBLOK_URL',
  'STORYBLOK_ASSETS_URL',
  // Web site and web app, whose links open in the app
  'WEB_SITE_URL',
  'OLD_WEB_SITE_URL',
  'WEB_APP_URL',
  'OLD_WEB_APP_URL',
  // Hosts of pictures, videos, pages and downloads
  'IMAGE_CDN_URL',
  'IMAGE_SERVICE_URL',
  'VIDEO_URL',
  'VIDEO_PLAYER_URL',
  'APP_WALKTHROUGH_VIDEO_ID',
  'CORE_JOURNEY_VIDEO_ID',
  'COMPLETE_JOURNEY_VIDEO_ID',
  'VIDEO_GUIDES_URL',
  'VIDEO_GUIDES_ASSETS_URL',
  'BLOG_URL',
  'SHORT_LINK_URL',
  'HELP_CENTER_URL',
  'DEXCOM_HELP_URL',
  'MEAL_SCORE_RELEASE_NOTES_URL',
  'TERMS_OF_SERVICE_URL',
  'PRIVACY_POLICY_URL',
  'GIFT_CARDS_URL',
  'PARTNER_RECIPES_URL',
  'INSIGHT_CARD_GUIDE_URL',
  'NPS_PROMOTER_URL',
  'NPS_PASSIVE_URL',
  'NPS_DETRACTOR_URL',
  'STELO_APP_URL',
  'DIETITIAN_DASHBOARD_URL',
  'FEEDBACK_EMAIL',
  'SUPPORT_EMAIL',
  'PLAY_STORE_URL',
  'APP_STORE_URL',
  'NIGHTLY_ANDROID_URL',
  'NIGHTLY_IOS_URL',
  // Whom the food database's records are credited to
  'OPEN_FOOD_FACTS_URL',
  'OPEN_DATABASE_LICENSE_URL',
];

// The app's face: three weights under one name.
const face = (weight, name) => ({
  path: `@expo-google-fonts/figtree/${weight}${name}/Figtree_${weight}${name}.ttf`,
  weight,
});
const FONTS = [
  {
    fontFamily: 'TT Hoves',
    fontDefinitions: [face(400, 'Regular'), face(500, 'Medium'), face(600, 'SemiBold')],
  },
];

const BRAND = './src/images/brand';
// The app starts dark, whatever the phone's own theme.
const GROUND = '#13171B';

// What Tidera reads of the phone's health store.
const HEALTH_KINDS = [
  'ACTIVE_CALORIES_BURNED',
  'BASAL_METABOLIC_RATE',
  'BLOOD_GLUCOSE',
  'EXERCISE',
  'HEALTH_DATA_HISTORY',
  'HEART_RATE',
  'HEIGHT',
  'HYDRATION',
  'SLEEP',
  'STEPS',
  'WEIGHT',
];
const HEALTH_REASON = 'See your sleep, activity and heart rate beside your glucose.';

// What packages ask for and this app has no use for: windows over other apps, and the count of steps.
const NEEDLESS_PERMISSIONS = [
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.ACTIVITY_RECOGNITION',
];

// Pages of the web app that have a screen in the app. All others stay with the browser.
const LINKED_PAGES = [
  'ai-assistants',
  'disclaimer',
  'habits',
  'labs',
  'learn',
  'log',
  'my-data',
  'new',
  'new-habit-recommendation',
  'notifications-settings',
  'now',
  'profile-info',
  'programs',
  'refer-friend',
  'settings',
].map((page) => `/app/${page}`);
const INVITATION = '/pro/clients/join';

/** Lets links to these pages open the app. Each host confirms that in its "/.well-known/assetlinks.json". */
function openLinksTo(addresses, pages) {
  const hosts = addresses.filter(Boolean).map((address) => ({ host: new URL(address).hostname }));
  const paths = pages.flatMap((page) => [{ path: page }, { pathPrefix: `${page}/` }]);
  return {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: hosts.length ? [{ scheme: 'https' }, ...hosts, ...paths] : [],
  };
}
const {
  API_URL = '',
  GOOGLE_SERVICES_FILE,
  OLD_WEB_APP_URL,
  PRIVACY_POLICY_URL = '',
  WEB_APP_URL,
} = process.env;

const CAMERA_REASON = 'Take photos of your meals and scan barcodes.';
const PHOTOS_REASON = 'Choose photos of your meals.';

module.exports = {
  name: 'Tidera',
  slug: 'tidera',
  scheme: 'tiderahealth',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${BRAND}/app-icon.png`,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.tidera.app',
    backgroundColor: GROUND,
    permissions: HEALTH_KINDS.map((kind) => `android.permission.health.READ_${kind}`),
    blockedPermissions: NEEDLESS_PERMISSIONS,
    // What lies on the phone is health data, and the backend has it too.
    allowBackup: false,
    googleServicesFile: GOOGLE_SERVICES_FILE,
    intentFilters: [
      openLinksTo([WEB_APP_URL, OLD_WEB_APP_URL], LINKED_PAGES),
      openLinksTo([WEB_APP_URL], [INVITATION]),
    ].filter(({ data }) => data.length),
    adaptiveIcon: {
      foregroundImage: `${BRAND}/adaptive-icon.png`,
      monochromeImage: `${BRAND}/monochrome-icon.png`,
      backgroundColor: GROUND,
    },
  },
  ios: { bundleIdentifier: 'com.tidera.app' },
  web: { bundler: 'metro', output: 'single', favicon: `${BRAND}/favicon.png` },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          minSdkVersion: 26, // Health Connect needs it.
          usesCleartextTraffic: API_URL.startsWith('http:'), // for a stand-in beside an emulator
        },
      },
    ],
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription: HEALTH_REASON,
        NSHealthUpdateUsageDescription: false,
        background: false,
      },
    ],
    [
      'expo-camera',
      { cameraPermission: CAMERA_REASON, microphonePermission: false, recordAudioAndroid: false },
    ],
    ['expo-font', { android: { fonts: FONTS } }],
    [
      'expo-image-picker',
      { photosPermission: PHOTOS_REASON, cameraPermission: CAMERA_REASON, microphonePermission: false },
    ],
    'expo-localization',
    [
      'expo-media-library',
      {
        photosPermission: PHOTOS_REASON,
        savePhotosPermission: 'Tidera can keep the photos of your meals in your photo library.',
        granularPermissions: ['photo'],
      },
    ],
    [
      'expo-notifications',
      { icon: `${BRAND}/notification-icon.png`, color: '#21CAA1', defaultChannel: 'Tidera' },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: `${BRAND}/splash.png`, imageWidth: 128, backgroundColor: GROUND }],
    'expo-sqlite',
    ['expo-video', { supportsPictureInPicture: true }],
    'expo-web-browser',
    ['./plugins/withPrivacyPolicy', { url: PRIVACY_POLICY_URL }],
  ],
  extra: Object.fromEntries(CONFIGURATION_KEYS.map((key) => [key, process.env[key] ?? ''])),
};
