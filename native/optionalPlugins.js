/** The plugins of the outside services; each is part of a build only with that service's values. */
function optionalPlugins(build) {
  const { GOOGLE_IOS_URL_SCHEME, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN } = build;
  const plugins = [];
  if (GOOGLE_IOS_URL_SCHEME) {
    plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme: GOOGLE_IOS_URL_SCHEME }]);
  }
  if (FACEBOOK_APP_ID) {
    plugins.push([
      'react-native-fbsdk-next',
      {
        appID: FACEBOOK_APP_ID,
        clientToken: FACEBOOK_CLIENT_TOKEN,
        displayName: 'Lumora',
        scheme: `fb${FACEBOOK_APP_ID}`,
        // Otherwise the SDK waits for a call from the script, and the first sign-in throws.
        isAutoInitEnabled: true,
      },
    ]);
  }
  return plugins;
}

module.exports = { optionalPlugins };
