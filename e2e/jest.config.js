module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testEnvironment: 'node',
  setupFiles: ['<rootDir>/e2e/setup.js'],
  testMatch: ['**/*.e2e.ts'],
  // Types go, the rest stays: functions that a journey hands to the page run there as they are.
  transform: {
    '\\.ts$': [
      'babel-jest',
      {
        configFile: false,
        plugins: ['@babel/plugin-transform-typescript', '@babel/plugin-transform-modules-commonjs'],
      },
    ],
  },
  testTimeout: 180000,
  // Each file has a browser of its own, which keeps a second core busy.
  maxWorkers: '50%',
};
