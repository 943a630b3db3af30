module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/app', '<rootDir>/kestrinauth', '<rootDir>/host', '<rootDir>/service'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  // Their builds for phones are ES modules, which jest does not read.
  moduleNameMapper: {
    '^immer$': '<rootDir>/node_modules/immer/dist/cjs/index.js',
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
  },
  cacheDirectory: '<rootDir>/.cache/jest',
};
