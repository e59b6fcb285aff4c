const { existsSync } = require('node:fs');
const { join } = require('node:path');

/**
 * Firebase's native code neither builds nor starts without its project file, so it is linked only into a project
 * that has one. The generated project is asked, since Gradle and CocoaPods do not see the build's environment.
 */
const projectFiles = {
  android: 'android/app/google-services.json',
  ios: 'ios/Lumora/GoogleService-Info.plist',
};

const unlinked = Object.entries(projectFiles)
  .filter(([, file]) => !existsSync(join(__dirname, file)))
  .map(([platform]) => [platform, null]);

const firebase = unlinked.length > 0 ? { platforms: Object.fromEntries(unlinked) } : {};

module.exports = {
  dependencies: {
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/analytics': firebase,
    '@react-native-firebase/crashlytics': firebase,
  },
};
