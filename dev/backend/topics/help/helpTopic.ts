/*
 * Answers three support calls and stores nothing itself: one returns a text built from the agent's
 * id, the others new ids from the world.
 */
import { ok } from '../../answers';
import type { Topic } from '../../types';

/** Support tickets and the call for help. */
export const helpTopic: Topic = {
  answers: (world) => ({
    'GET apis/merchant-onboarding/v1/agent/ticket/hash': ({ agentId }) => ok({ hashedId: `hash-${agentId}` }),
    'POST apis/merchant-onboarding/v1/fos-app/helpdesk/sos': () => ok({ ticketId: world.nextId('SOS-') }),
    'POST apis/vuzozu/v1/auth/init': () => ok({ accessToken: world.nextId('ticket-token-') }),
  }),
};
