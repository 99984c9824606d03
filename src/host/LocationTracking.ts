/*
 * Binds the host's start and stop calls for tracking the agent's location.
 */
import { hostModule } from './hostModule';

interface LocationTrackingModule {
  startAgentLocationTracking(): void;
  stopAgentLocationTracking(): void;
}

export const LocationTracking = hostModule<LocationTrackingModule>('LocationTracking');
