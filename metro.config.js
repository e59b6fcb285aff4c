const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');

// Expo has read it once before it loads .env.
delete require.cache[require.resolve('./app.config')];
const appConfig = require('./app.config');

const { build } = appConfig.extra;
const secrets = ['INSTAGRAM_CLIENT_SECRET', 'MULTIPASS_US_SECRET'];

// Compiled into the code as a constant, so that what only developers need is dropped from every other build.
process.env.EXPO_PUBLIC_IS_RELEASE = String(build.BUILD_ENV !== 'dev');

const config = getDefaultConfig(__dirname);
// A module is run when it is first used, so that the first screen does not wait for the code of all others.
config.transformer.getTransformOptions = async (_files, { platform }) => {
  const secret = secrets.find(key => build[key]);
  if (platform === 'web' && secret) {
    throw new Error(
      `Anybody could read ${secret} in a browser build; export with --platform android --platform ios.`,
    );
  }
  return { transform: { experimentalImportSupport: true, inlineRequires: !process.env.NO_INLINE } };
};
// The application's configuration is compiled into the code, so the cache holds for one configuration only.
config.cacheVersion = createHash('sha256').update(JSON.stringify(appConfig)).digest('hex');

module.exports = config;
