module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/app', '<rootDir>/kestrinauth', '<rootDir>/host', '<rootDir>/service'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  cacheDirectory: '<rootDir>/.cache/jest',
};
