// A shell may have set another one, for which Babel compiles differently.
process.env.NODE_ENV = 'test';

const application = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src'],
  // Animations run on the one thread that a test has.
  resolver: '<rootDir>/scripts/jestResolver.js',
  transformIgnorePatterns: require('./scripts/jestUncompiled'),
  moduleNameMapper: {
    // Their phone variants need native code that the preset does not replace.
    '^@/platform/(backgroundWork|deviceInfo|googleSignIn|keyValueStore|localNotifications|permissions|photoSources|push|secureStore|stateStorage|webView)$':
      '<rootDir>/src/platform/$1/index.web',
    // The variant for React Native is not compiled for Node.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  clearMocks: true,
  setupFiles: ['<rootDir>/phone/standIns/sharedValues.ts'],
};

// Without the preset, which replaces Node's own fetch.
const service = {
  displayName: 'Service',
  testEnvironment: 'node',
  roots: ['<rootDir>/service', '<rootDir>/scripts'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  clearMocks: true,
};

// Only what never comes ends a test: a busy machine may take its time.
module.exports = { projects: [application, service], testTimeout: 60_000 };
