module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testEnvironment: 'node',
  testMatch: ['**/*.e2e.ts'],
  transform: { '\\.ts$': 'babel-jest' },
  testTimeout: 60000,
  maxWorkers: 3,
};
