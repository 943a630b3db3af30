module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/app', '<rootDir>/kestrinauth', '<rootDir>/host', '<rootDir>/service'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  // Its build for phones is an ES module, which jest does not read.
  moduleNameMapper: { '^immer$': '<rootDir>/node_modules/immer/dist/cjs/index.js' },
  cacheDirectory: '<rootDir>/.cache/jest',
};
