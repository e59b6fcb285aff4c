/** No plain pattern: the bundler also asks for the options of no file, which a pattern cannot answer. */
const isPhoneTest = (file = '') => /phone\/(support\/\w+|\w+\.test)\.tsx?$/.test(file);

module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Otherwise browser bundles keep what `{ [a.b]: _, ...rest }` leaves out: the key is dropped with the unused name.
    assumptions: { pureGetters: false },
    // Jest runs CommonJS, where import() has to become a require.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
    overrides: [{ test: isPhoneTest, plugins: ['./phone/support/currentImports.js'] }],
  };
};
