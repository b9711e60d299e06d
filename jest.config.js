const today = require('./src/testing/today.json');

const modules = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-redux',
  'lucide-react-native',
];

// The platform and those who work with it live in this time.
process.env.TZ = 'Asia/Shanghai';

module.exports = {
  // The first test of a file also compiles what it loads, which takes a cold machine a while.
  testTimeout: 120_000,
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/(src|server|scripts)/**/*.test.ts?(x)'],
  setupFiles: [
    '<rootDir>/src/testing/clock.ts',
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/src/testing/setup.ts',
  ],
  // React Native clears what setImmediate returned; of a fake one Node would lose count and run none ever again.
  fakeTimers: { now: Date.parse(today.now), doNotFake: ['setImmediate', 'clearImmediate'] },
  transform: { '\\.mjs$': 'babel-jest' },
  transformIgnorePatterns: [`node_modules/(?!(${modules.join('|')}))`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
