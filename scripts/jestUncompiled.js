const { transformIgnorePatterns } = require('jest-expo/jest-preset');

/** The preset's list of what Jest leaves uncompiled, less the ciphers, which come as ES modules only. */
module.exports = transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(@noble|'));
