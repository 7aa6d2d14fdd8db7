/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: './jest.environment.js',
  setupFiles: ['./jest.setup.js'],
  // The first test of a file also loads the app, which takes seconds on a busy computer.
  testTimeout: 30_000,
  // A worker keeps memory from each test file, and would grow to 2 GB. At this size, a new one replaces it.
  workerIdleMemoryLimit: '800MB',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  modulePathIgnorePatterns: ['<rootDir>/.data', '<rootDir>/dist', '<rootDir>/android'],
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|standard-navigation|three))',
  ],
};
