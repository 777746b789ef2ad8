// A place with summer time, or the rules about calendar days would never be put to the test.
process.env.TZ = 'Europe/Berlin';

const TO_TRANSFORM = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@gorhom',
  '@ronradtke',
  '@shopify',
  '@noble',
  'lottie-react-native',
  'react-redux',
  'standard-navigation',
  'immer',
  '@reduxjs',
].join('|');

const moduleNameMapper = {
  // First, for those that are asked for by '@/…'.
  '\\.svg$': '<rootDir>/src/platform/testing/svg.tsx',
  // The phone halves do not load under Jest: one set of doubles stands for them all.
  '^@/platform/(?!testing/)(.*)$': '<rootDir>/src/platform/testing/$1',
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@assets/(.*)$': '<rootDir>/assets/$1',
};

module.exports = {
  // A busy machine takes its time over pictures and first imports.
  testTimeout: 300_000,
  projects: [
    {
      displayName: 'application',
      preset: 'jest-expo/android',
      resolver: 'react-native-worklets/jest/resolver',
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
      roots: ['<rootDir>/src'],
      moduleNameMapper,
      transformIgnorePatterns: [`node_modules/(?!(${TO_TRANSFORM}))`],
    },
    // They run in Node, so their tests do too, without a phone's surroundings.
    { displayName: 'services', testEnvironment: 'node', roots: ['<rootDir>/services'], moduleNameMapper },
  ],
};
