module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/service'],
  moduleNameMapper: {
    // Their phone variants need native code that the preset does not replace.
    '^@/platform/(deviceInfo|googleSignIn|keyValueStore|localNotifications|permissions|push|secureStore|stateStorage|webView)$':
      '<rootDir>/src/platform/$1/index.web',
    // The variant for React Native is not compiled for Node.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  clearMocks: true,
};
