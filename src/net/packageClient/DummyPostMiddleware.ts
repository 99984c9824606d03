import type { MiddlewareInterface } from '../types';

/** The packages' requests never sign the agent out and report no failure. */
export const DummyPostMiddleware: MiddlewareInterface = { middleware: async () => true };
