const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

// At its end Node gives the memory of a process back page by page. That takes longer than Jest waits for a worker, and
// Jest would say that something still runs.
if (process.env.JEST_WORKER_ID && process.send) process.once('exit', () => process.exit());

module.exports = ReactNativeEnvironment;
