const { resolveUrl } = require('./buildValues');
const { optionalPlugins } = require('./native/optionalPlugins');
const { permissionTexts } = require('./native/permissionTexts');

const BRAND_COLOR = '#09819C';
const BRAND_MARK = './src/assets/brand/adaptiveIcon.png';
/** Other applications that are looked for before a link to them is offered. */
const queriedSchemes = ['spotify'];
/** What links in web pages start; an iPhone knows these by itself. */
const linkSchemes = ['tel', 'sms', 'mailto'];

const androidPermissions = names => names.map(name => `android.permission.${name}`);

/** The web page whose links open the application; both systems verify it, and over https only. */
function linkedPage(build) {
  const url = resolveUrl(build, 'MOBILE_APP_PAGE_URL');
  return url.startsWith('https://') ? new URL(url) : undefined;
}

function iosConfig(build) {
  const page = linkedPage(build);
  return {
    bundleIdentifier: build.APP_ID,
    buildNumber: build.BUILD_NUMBER,
    supportsTablet: true,
    // An iPad turns every page of an application that can share the screen.
    requireFullScreen: true,
    // https, the system's own, and a sealed token that signs people in to the web shop.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: build.FIREBASE_IOS_FILE || undefined,
    associatedDomains: page && [`applinks:${page.hostname}`, `webcredentials:${page.hostname}`],
    infoPlist: {
      ...permissionTexts(build).en,
      NSBonjourServices: ['_http._tcp'],
      LSApplicationQueriesSchemes: queriedSchemes,
    },
    entitlements: {
      'com.apple.security.application-groups': [build.APP_GROUP_ID],
      'com.apple.developer.networking.wifi-info': true,
    },
  };
}

function androidConfig(build) {
  const page = linkedPage(build);
  return {
    package: build.APP_ID,
    versionCode: Number(build.BUILD_NUMBER),
    // iOS takes the application id as a scheme by itself. Android compares the case, and browsers lower it.
    scheme: [...new Set([build.APP_ID, build.APP_ID.toLowerCase()])],
    googleServicesFile: build.FIREBASE_ANDROID_FILE || undefined,
    adaptiveIcon: { foregroundImage: BRAND_MARK, backgroundColor: BRAND_COLOR },
    intentFilters: page && [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: page.hostname, pathPrefix: page.pathname }],
      },
    ],
    permissions: androidPermissions([
      'CAMERA',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'ACCESS_MEDIA_LOCATION',
      'WRITE_EXTERNAL_STORAGE',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'ACCESS_WIFI_STATE',
      'CHANGE_WIFI_MULTICAST_STATE',
      'POST_NOTIFICATIONS',
      'VIBRATE',
      'FOREGROUND_SERVICE',
      'FOREGROUND_SERVICE_DATA_SYNC',
      'WAKE_LOCK',
    ]),
    // The project template and packages bring these along.
    blockedPermissions: [
      ...androidPermissions([
        'RECORD_AUDIO',
        'READ_MEDIA_AUDIO',
        'SYSTEM_ALERT_WINDOW',
        'ACCESS_ADSERVICES_AD_ID',
      ]),
      'com.google.android.gms.permission.AD_ID',
    ],
  };
}

function updatesConfig({ EXPO_UPDATES_URL, EXPO_UPDATES_CERTIFICATE }) {
  if (!EXPO_UPDATES_URL) return { enabled: false };
  return {
    url: EXPO_UPDATES_URL,
    codeSigningCertificate: EXPO_UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

/** What the native projects of both phones need beyond the code: identifiers, permissions and their reasons. */
function phoneConfig(build) {
  const { APP_GROUP_ID } = build;
  const isDevelopment = build.BUILD_ENV === 'dev';
  return {
    // One text, not a list: the share extension returns to the application by it.
    scheme: build.APP_DEEPLINK_SCHEME,
    ios: iosConfig(build),
    android: androidConfig(build),
    locales: Object.fromEntries(
      Object.entries(permissionTexts(build)).map(([language, ios]) => [language, { ios }]),
    ),
    updates: updatesConfig(build),
    runtimeVersion: { policy: 'appVersion' },
    plugins: [
      ['expo-splash-screen', { image: BRAND_MARK, imageWidth: 240, backgroundColor: BRAND_COLOR }],
      [
        'expo-notifications',
        {
          icon: './src/assets/brand/notificationIcon.png',
          color: BRAND_COLOR,
          mode: isDevelopment ? 'development' : 'production',
          enableBackgroundRemoteNotifications: true,
        },
      ],
      [
        'react-native-permissions',
        {
          iosPermissions: [
            'Camera',
            'LocationWhenInUse',
            'Notifications',
            'PhotoLibrary',
            ...(build.FACEBOOK_APP_ID ? ['AppTrackingTransparency'] : []),
          ],
        },
      ],
      ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
      [
        'expo-build-properties',
        {
          // The local service speaks plain http.
          android: { usesCleartextTraffic: isDevelopment },
          ios: {
            // iOS ends an application without scenes at its launch when it was built with Xcode 27.
            enableSceneSupport: true,
            ...(build.FIREBASE_IOS_FILE && {
              useFrameworks: 'static',
              forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics'],
            }),
          },
        },
      ],
      // Its native code is in every build; set up like this, it rests until the script hands it a key.
      [
        '@braze/expo-plugin',
        {
          // Otherwise a tap on one of its notifications opens nothing on Android; an iPhone leaves the link to us.
          androidHandlePushDeepLinksAutomatically: true,
          // Android hands every push to its service, which drops those of others unless it is told who takes them.
          androidFirebaseMessagingFallbackServiceEnabled: true,
          androidFirebaseMessagingFallbackServiceClasspath:
            'expo.modules.notifications.service.ExpoFirebaseMessagingService',
        },
      ],
      ['./native/withAndroidManifestEntries', { queriedSchemes: [...queriedSchemes, ...linkSchemes] }],
      './native/withChannelNames',
      './native/withFreshIntents',
      './native/withNewIntents',
      './native/withScreensInOrder',
      './native/withReminderButtons',
      './native/withShareName',
      [
        'expo-sharing',
        {
          ios: {
            enabled: true,
            appGroupId: APP_GROUP_ID,
            activationRule: { supportsImageWithMaxCount: 100, supportsMovieWithMaxCount: 10 },
          },
          android: {
            enabled: true,
            singleShareMimeTypes: ['image/*', 'video/*'],
            multipleShareMimeTypes: ['image/*', 'video/*'],
          },
        },
      ],
      './native/withBuildMemory',
      './native/withPatchedPackages',
      './native/withFirebase',
      ...optionalPlugins(build),
    ],
  };
}

module.exports = { phoneConfig };
