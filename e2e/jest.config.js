module.exports = {
  rootDir: __dirname,
  testEnvironment: 'node',
  testMatch: ['**/*.e2e.ts'],
  transform: { '\\.ts$': 'babel-jest' },
  testTimeout: 60000,
  maxWorkers: 3,
};
