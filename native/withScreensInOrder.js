const { withMainActivity } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const endFirst = {
  original: 'override fun getMainComponentName(): String = "main"',
  patched:
    'override fun getMainComponentName(): String = "main"\n\n  override fun onDestroy() {\n    super.onDestroy()\n    if (isChangingConfigurations) reactDelegate?.onHostDestroy()\n  }',
};

/**
 * For another text size, display size or language Android builds the screens anew at once. Expo would end the old ones
 * only after the new ones have begun: they would take the navigation with them, and the photo picker and the camera
 * would refuse to open until the process ends.
 */
module.exports = function withScreensInOrder(config) {
  return withMainActivity(config, changed => {
    changed.modResults.contents = patchSource(changed.modResults.contents, endFirst, 'MainActivity');
    return changed;
  });
};
