const { withPlugins } = require('expo/config-plugins');

const plugins = [
  // As Swift packages the SDKs cannot be linked statically, which the other pods are.
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  '@react-native-firebase/crashlytics',
];

/** Firebase's plugins stop at a phone's project that lacks Firebase's project file; such a one is left as it was. */
module.exports = function withFirebase(config) {
  const before = { ios: { ...config.mods?.ios }, android: { ...config.mods?.android } };
  const changed = withPlugins(config, plugins);
  for (const platform of ['ios', 'android']) {
    if (!changed[platform].googleServicesFile) changed.mods[platform] = before[platform];
  }
  return changed;
};
