const { buildComplaint, buildValuesOf } = require('./buildValues');
const { version } = require('./package.json');
const { phoneConfig } = require('./phoneConfig');

const complaint = buildComplaint(process.env);
if (complaint) throw new Error(complaint);

/** Every value that differs between builds comes from the environment; see .env.example for what each one means. */
const build = buildValuesOf(process.env);

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Lumora',
  slug: 'lumora',
  version,
  orientation: 'default',
  // An Android phone hears of it through expo-system-ui.
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/brand/icon.png',
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/brand/favicon.png' },
  experiments: { baseUrl: '/app' },
  extra: { build },
  ...phoneConfig(build),
};
