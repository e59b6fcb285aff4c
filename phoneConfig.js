/** What the native projects of both phones need beyond the code: identifiers, permissions and their reasons. */
function phoneConfig({ APP_ID, APP_GROUP_ID }) {
  const { GOOGLE_IOS_URL_SCHEME, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN, EXPO_UPDATES_URL } = process.env;
  return {
    scheme: 'lumora',
    ios: {
      bundleIdentifier: APP_ID,
      supportsTablet: true,
      infoPlist: {
        NSCameraUsageDescription: 'Take photos and scan codes for your frames.',
        NSPhotoLibraryUsageDescription: 'Choose photos and videos for your frames.',
        NSPhotoLibraryAddUsageDescription: 'Save photos from your frames to this phone.',
        NSLocationWhenInUseUsageDescription: 'Find your country and the Wi-Fi network of your frame.',
        NSLocalNetworkUsageDescription: 'Find new frames in your Wi-Fi network.',
        NSBonjourServices: ['_http._tcp'],
        LSApplicationQueriesSchemes: ['spotify'],
      },
      entitlements: {
        'com.apple.security.application-groups': [APP_GROUP_ID],
        'com.apple.developer.networking.wifi-info': true,
      },
    },
    android: {
      package: APP_ID,
      adaptiveIcon: { foregroundImage: './src/assets/brand/adaptiveIcon.png', backgroundColor: '#09819C' },
      permissions: [
        'CAMERA',
        'READ_MEDIA_IMAGES',
        'READ_MEDIA_VIDEO',
        'ACCESS_MEDIA_LOCATION',
        'WRITE_EXTERNAL_STORAGE',
        'ACCESS_COARSE_LOCATION',
        'ACCESS_FINE_LOCATION',
        'ACCESS_WIFI_STATE',
        'CHANGE_WIFI_MULTICAST_STATE',
        'POST_NOTIFICATIONS',
        'VIBRATE',
      ].map(name => `android.permission.${name}`),
    },
    updates: EXPO_UPDATES_URL ? { url: EXPO_UPDATES_URL } : { enabled: false },
    runtimeVersion: { policy: 'appVersion' },
    plugins: [
      'expo-notifications',
      ['react-native-permissions', { iosPermissions: ['Camera', 'LocationWhenInUse', 'PhotoLibrary'] }],
      [
        'expo-sharing',
        {
          ios: {
            enabled: true,
            appGroupId: APP_GROUP_ID,
            activationRule: { supportsImageWithMaxCount: 10, supportsMovieWithMaxCount: 10 },
          },
          android: {
            enabled: true,
            singleShareMimeTypes: ['image/*', 'video/*'],
            multipleShareMimeTypes: ['image/*', 'video/*'],
          },
        },
      ],
      // The sign-in with outside accounts is off in builds that have no identifiers for it.
      ...(GOOGLE_IOS_URL_SCHEME
        ? [['@react-native-google-signin/google-signin', { iosUrlScheme: GOOGLE_IOS_URL_SCHEME }]]
        : []),
      ...(FACEBOOK_APP_ID
        ? [
            [
              'react-native-fbsdk-next',
              {
                appID: FACEBOOK_APP_ID,
                clientToken: FACEBOOK_CLIENT_TOKEN,
                displayName: 'Lumora',
                scheme: `fb${FACEBOOK_APP_ID}`,
              },
            ],
          ]
        : []),
    ],
  };
}

module.exports = { phoneConfig };
