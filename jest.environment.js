const { testEnvironment } = require('jest-expo/android/jest-preset');

// Workers free their memory more slowly than Jest waits, and Jest would report a leak. A worker with open handles never
// emits `beforeExit`, so real leaks are still reported.
process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
