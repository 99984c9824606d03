/*
 * Takes events and field maps and drops them.
 */
import type { AnalyticsManager as Binding } from '../../../src/host/AnalyticsManager';

export const AnalyticsManager = (): typeof Binding => ({
  logEvent() {},
  async registerFieldMap() {},
});
