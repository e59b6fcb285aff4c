const { withMainActivity } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const forgetIntent = {
  original: 'override fun onCreate(savedInstanceState: Bundle?) {',
  patched:
    'override fun onCreate(savedInstanceState: Bundle?) {\n    if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)',
};

/**
 * Android rebuilds a screen whose process has ended, and one that is chosen among the last applications, with the
 * intent that first opened it. Packages would take the old share, link or tapped notification for a new one.
 */
module.exports = function withFreshIntents(config) {
  return withMainActivity(config, changed => {
    changed.modResults.contents = patchSource(changed.modResults.contents, forgetIntent, 'MainActivity');
    return changed;
  });
};
