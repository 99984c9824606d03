/*
 * Starts meetings and checks attendance by code: start adds a new code to the world's set, and
 * attend succeeds for a code in that set, the running sample meeting included.
 */
import { failure, ok, textField } from '../../answers';
import type { Topic } from '../../types';
import { state } from '../../world/World';

const RUNNING_MEETING = 'zub-meeting:1';

/** The codes of the meetings that were started. */
export const meetingsOf = state(() => new Set([RUNNING_MEETING]));

export const meetingsTopic: Topic = {
  answers: (world) => ({
    'POST apis/sarnet/v1/meeting/start': () => {
      const qrIntent = world.nextId('zub-meeting:');
      // Nothing here takes a code out again, so it can be attended repeatedly.
      meetingsOf(world).add(qrIntent);
      return ok({ qrIntent, remainingTime: 180 });
    },
    'POST apis/sarnet/v1/meeting/attend': (request) =>
      meetingsOf(world).has(textField(request, 'qrIntent'))
        ? ok()
        : failure(400, 'INVALID_MEETING', 'There is no such meeting'),
  }),
  codes: { Meetings: { "Manager's meeting": RUNNING_MEETING } },
};
