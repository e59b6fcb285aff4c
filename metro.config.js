const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module is run when it is first used, so that the first page does not wait for the code of all others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: !process.env.NO_INLINE },
});

module.exports = config;
