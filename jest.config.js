module.exports = {
  preset: 'jest-expo/android',
  roots: ['<rootDir>/src', '<rootDir>/service'],
  moduleNameMapper: {
    // Their phone variants need native code that the preset does not replace.
    '^@/platform/(deviceInfo|googleSignIn|keyValueStore|localNotifications|permissions|push|secureStore|stateStorage|webView)$':
      '<rootDir>/src/platform/$1/index.web',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  clearMocks: true,
};
