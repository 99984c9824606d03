/** Packages that ship untranspiled modules and so pass through babel in tests too. */
const transpiled = [
  '(jest-)?react-native.*',
  '@react-native(-community|-clipboard)?',
  '@react-navigation',
  'react-redux',
];

module.exports = {
  preset: '@react-native/jest-preset',
  maxWorkers: process.env.CI ? '75%' : 2,
  workerIdleMemoryLimit: '800MB',
  // The agents' phones run Android.
  haste: { defaultPlatform: 'android', platforms: ['android', 'ios', 'native'] },
  roots: ['<rootDir>/src', '<rootDir>/dev'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')})/)`],
};
