import type { Service } from '../server';
import { saveFeedback } from './feedback';

/** The forms service itself. */
export const turnmoss: Service = (world) => ({
  'POST apis/turnmoss/v2/feedback/agentuser/bulk': (request) => saveFeedback(world, request),
});
