const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module is run when it is first used, so that the first page does not wait for the code of all others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: !process.env.NO_INLINE },
});
// The application's configuration is compiled into the code, so the cache holds for one configuration only.
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(require('./app.config')))
  .digest('hex');

module.exports = config;
