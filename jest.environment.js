const { testEnvironment } = require('jest-expo/android/jest-preset');

// Node gives back the memory of a worker more slowly than jest waits, and jest would take that for a leak.
// A worker that really has something open does not come here, and the warning stays.
process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
