module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Otherwise browser bundles keep what `{ [a.b]: _, ...rest }` leaves out: the key is dropped with the unused name.
    assumptions: { pureGetters: false },
    // Jest runs CommonJS, where import() has to become a require.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
    // Outside Jest the bundler also asks for the options of no file, which a pattern cannot answer.
    ...(process.env.NODE_ENV === 'test' && {
      overrides: [
        { test: /phone\/(support\/\w+|\w+\.test)\.tsx?$/, plugins: ['./phone/support/currentImports.js'] },
      ],
    }),
  };
};
