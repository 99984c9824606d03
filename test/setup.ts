import { format } from 'node:util';

const report =
  (kind: string) =>
  (...args: unknown[]) => {
    throw new Error(`console.${kind} in a test: ${format(...args)}`);
  };

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(report('error'));
  jest.spyOn(console, 'warn').mockImplementation(report('warn'));
});
