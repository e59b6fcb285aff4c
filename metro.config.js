const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

const appConfig = require('./app.config');

// Compiled into the code as a constant, so that what only developers need is dropped from every other build.
process.env.EXPO_PUBLIC_IS_RELEASE = String(appConfig.extra.build.BUILD_ENV !== 'dev');

const config = getDefaultConfig(__dirname);
// A module is run when it is first used, so that the first screen does not wait for the code of all others.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: !process.env.NO_INLINE },
});
// The application's configuration is compiled into the code, so the cache holds for one configuration only.
config.cacheVersion = createHash('sha256').update(JSON.stringify(appConfig)).digest('hex');

module.exports = config;
