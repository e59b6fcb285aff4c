const { withMainActivity } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const takeOver = {
  original: 'class MainActivity : ReactActivity() {',
  patched: `class MainActivity : ReactActivity() {
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    if (reactDelegate == null) {
      expo.modules.ExpoModulesPackage.packageList
        .flatMap { it.createReactActivityLifecycleListeners(this) }
        .forEach { it.onNewIntent(intent) }
    }
    super.onNewIntent(intent)
  }
`,
};

/**
 * A screen that is open already goes on naming its first intent unless it takes over each new one. One that Android
 * rebuilds, since its process has ended, gets the new one before the application is loaded. Expo passes none on until
 * then: what is shared, or a notification that is tapped, would be lost.
 */
module.exports = function withNewIntents(config) {
  return withMainActivity(config, changed => {
    changed.modResults.contents = patchSource(changed.modResults.contents, takeOver, 'MainActivity');
    return changed;
  });
};
