/*
 * Takes start and stop without following the agent's position.
 */
import type { LocationTracking as Binding } from '../../../src/host/LocationTracking';

export const LocationTracking = (): typeof Binding => ({
  startAgentLocationTracking() {},
  stopAgentLocationTracking() {},
});
