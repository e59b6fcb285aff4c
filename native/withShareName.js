const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const { patchSource } = require('./patchSource');

const INFO = 'expo-sharing-extension/Info.plist';

/**
 * Share sheets of iPhones show the application's name, not that of the extension. List it before expo-sharing: changes
 * of files run from last to first.
 */
module.exports = function withShareName(config) {
  const displayName = {
    original: '<key>CFBundleDisplayName</key>\n    <string>$(PRODUCT_NAME)</string>',
    patched: `<key>CFBundleDisplayName</key>\n    <string>${config.name}</string>`,
  };
  return withDangerousMod(config, [
    'ios',
    changed => {
      const file = path.join(changed.modRequest.platformProjectRoot, INFO);
      fs.writeFileSync(file, patchSource(fs.readFileSync(file, 'utf8'), displayName, file));
      return changed;
    },
  ]);
};
