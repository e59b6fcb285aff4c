// A shell may have set another one, for which Babel compiles differently.
process.env.NODE_ENV = 'test';

const { availableParallelism, totalmem } = require('node:os');
const { join } = require('node:path');

const rootDir = join(__dirname, '..');

const phone = os => ({
  displayName: os,
  preset: `jest-expo/${os}`,
  rootDir,
  roots: ['<rootDir>/phone'],
  testMatch: ['**/*.test.tsx'],
  // Android's windows open and close independently of one another.
  testPathIgnorePatterns: os === 'android' ? ['windows'] : [],
  resolver: '<rootDir>/scripts/jestResolver.js',
  testEnvironment: '<rootDir>/phone/support/environment.js',
  transformIgnorePatterns: require('../scripts/jestUncompiled'),
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/phone/standIns/sharedValues.ts',
    '<rootDir>/phone/standIns/installStandIns.ts',
  ],
  moduleNameMapper: {
    // The variant for React Native is not compiled for Node.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
});

const nativeProjects = {
  displayName: 'native projects',
  testEnvironment: 'node',
  rootDir,
  roots: ['<rootDir>/phone'],
  testMatch: ['**/*.test.ts'],
};

module.exports = {
  rootDir,
  projects: [phone('android'), phone('ios'), nativeProjects],
  testSequencer: require.resolve('./support/longestFirst'),
  // Each grows to some 2.5 GB.
  maxWorkers: Math.max(1, Math.min(availableParallelism() - 1, Math.floor(totalmem() / 3e9))),
  // Only what never comes ends a test: a busy machine may take its time.
  testTimeout: 240_000,
};
