const reactNative = require('@react-native/jest-preset/jest/resolver.js');
const worklets = require('react-native-worklets/jest/resolver.js');

/** Each of the two packages wants to resolve its own files; Jest takes one resolver only. */
module.exports = (request, options) =>
  worklets(request, {
    ...options,
    defaultResolver: (path, changed) =>
      reactNative(path, { ...changed, defaultResolver: options.defaultResolver }),
  });
