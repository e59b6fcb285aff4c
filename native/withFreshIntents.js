const { withMainActivity } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const forgetIntent = {
  original: 'override fun onCreate(savedInstanceState: Bundle?) {',
  patched:
    'override fun onCreate(savedInstanceState: Bundle?) {\n    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)',
};

const keepIntent = {
  original: 'class MainActivity : ReactActivity() {',
  patched:
    'class MainActivity : ReactActivity() {\n  override fun onNewIntent(intent: android.content.Intent) {\n    setIntent(intent)\n    super.onNewIntent(intent)\n  }\n',
};

/**
 * Android rebuilds a screen whose process has ended, and one that is chosen among the last applications, with the
 * intent that first opened it. Packages would take the old share, link or tapped notification for a new one. A screen
 * that is open already goes on naming its first intent, too, unless it takes over each new one.
 */
module.exports = function withFreshIntents(config) {
  return withMainActivity(config, changed => {
    for (const patch of [forgetIntent, keepIntent])
      changed.modResults.contents = patchSource(changed.modResults.contents, patch, 'MainActivity');
    return changed;
  });
};
