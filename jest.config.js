/** Packages that ship untranspiled modules and so pass through babel in tests too. */
const transpiled = [
  '(jest-)?react-native.*',
  '@react-native(-community|-clipboard)?',
  '@react-navigation',
  'react-redux',
];

module.exports = {
  // Names the cache, which all checkouts share.
  id: 'zub',
  preset: '@react-native/jest-preset',
  maxWorkers: '75%',
  workerIdleMemoryLimit: '800MB',
  // A worker that has loaded the whole app takes about a second to free its memory; the default waits half of one.
  workerGracefulExitTimeout: 5000,
  // On a busy machine a test that starts the whole app needs more than the default.
  testTimeout: 60000,
  // The agents' phones run Android.
  haste: { defaultPlatform: 'android', platforms: ['android', 'ios', 'native'] },
  roots: ['<rootDir>/src', '<rootDir>/dev'],
  moduleNameMapper: { '^@maplibre/maplibre-react-native$': '<rootDir>/test/mapPackage.tsx' },
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transform: { '^.+\\.(js|ts|tsx)$': '<rootDir>/test/transform.js' },
  transformIgnorePatterns: [`node_modules/(?!(${transpiled.join('|')})/)`],
};
