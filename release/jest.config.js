module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/release'],
  testEnvironment: 'node',
  // The script brings its own toolkit. The stand-in host stands outside, where the native code would.
  moduleNameMapper: { '^react-native$': '<rootDir>/release/nativeSide.ts' },
  // The sample backend reads some of the app's tables, whose icons import packages that only a phone can load.
  transform: {
    '\\.tsx?$': [
      'babel-jest',
      {
        configFile: false,
        presets: [['module:@react-native/babel-preset', { lazyImportExportTransform: true }]],
      },
    ],
  },
  maxWorkers: 1,
  testTimeout: 60000,
};
