// Where the users are; no clock changes there.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo',
  roots: [
    '<rootDir>/app',
    '<rootDir>/kestrinauth',
    '<rootDir>/floating-action-bar',
    '<rootDir>/host',
    '<rootDir>/service',
  ],
  // For a busy machine.
  testTimeout: 30_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  moduleNameMapper: {
    // The device's storage, in memory.
    '^@react-native-async-storage/async-storage$':
      '<rootDir>/node_modules/@react-native-async-storage/async-storage/jest/async-storage-mock.js',
    // Their builds for phones are ES modules, which jest does not read.
    '^immer$': '<rootDir>/node_modules/immer/dist/cjs/index.js',
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
  },
  cacheDirectory: '<rootDir>/.cache/jest',
};
