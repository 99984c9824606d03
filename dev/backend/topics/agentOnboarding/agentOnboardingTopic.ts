/*
 * Leads a new agent from a first sign-in to an active account. What the agent has done so far is a
 * Journey, kept by agent id for each world; the requests set its flags, and nextAction turns them
 * into the step the app should open. Opening the e-mail link happens outside the app, so it is an
 * action of its own that marks the address as verified. The last step is onVerified, which makes
 * the person ACTIVE, after which the journey is reported as completed.
 */
import { deploymentSettings } from '../../../../src/constants/deploymentSettings';
import { readList } from '../../../../src/utils/read';
import { failure, ok, textField } from '../../answers';
import type { Topic } from '../../types';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { newAgentAnswers } from './newAgentAnswers';

const PROFILE = 'apis/sarnet/v1/onboarding/profile';

/**
 * Ids count from 1, giving TNC1 and TNC2, and the names become paths such as
 * /terms/code-of-conduct. The leading slash resolves from the root of the host, so a path within
 * TRAINING_URL is dropped.
 */
const TERMS = ['Agent Agreement', 'Code of Conduct'].map((name, index) => ({
  id: `TNC${index + 1}`,
  name,
  url: new URL(`/terms/${name.toLowerCase().replaceAll(' ', '-')}`, deploymentSettings.TRAINING_URL).href,
}));

/**
 * A missing flag counts as not done, so an empty object is a valid start.
 */
interface Journey {
  email?: string;
  isEmailVerified?: boolean;
  hasConsented?: boolean;
  hasStartedVerification?: boolean;
}

const journeysOf = state(() => new Map<string, Journey>());

/**
 * Stores the empty journey at the first call, so callers can write straight into the result and
 * the next request sees it.
 */
export function journeyOf(world: World, agentId: string): Journey {
  const journeys = journeysOf(world);
  const journey = journeys.get(agentId) ?? {};
  journeys.set(agentId, journey);
  return journey;
}

/**
 * The e-mail comes first, whatever else is done. An agent who changes the address after consenting
 * returns to the e-mail step and, once it is verified, goes on to the documents without consenting
 * again.
 */
function nextAction({ isEmailVerified, hasConsented }: Journey): string {
  if (!isEmailVerified) return 'EMAIL_ADDITION_AND_VERIFICATION';
  return hasConsented ? 'DOCUMENTS_ADDITION_AND_VERIFICATION' : 'TERMS_AND_CONDITION_CONSENT';
}

export const agentOnboardingTopic: Topic = {
  answers: (world) => ({
    ...newAgentAnswers(world),
    'GET apis/sarnet/v1/workflow/journey/:workflowType': ({ agentId }) =>
      world.person(agentId).status === 'ACTIVE'
        ? ok({ status: 'COMPLETED' })
        : ok({
            status: 'IN_PROGRESS',
            nextWorkflowTemplateStep: { actionId: nextAction(journeyOf(world, agentId)) },
          }),
    [`POST ${PROFILE}/email/update`]: (request) => {
      // A new address takes back an earlier verification; the other flags stay.
      Object.assign(journeyOf(world, request.agentId), {
        email: textField(request, 'emailId'),
        isEmailVerified: false,
      });
      return ok();
    },
    [`GET ${PROFILE}/email/status`]: ({ agentId }) =>
      journeyOf(world, agentId).isEmailVerified
        ? ok()
        : failure(400, 'EMAIL_NOT_VERIFIED', 'The link was not opened yet'),
    [`GET ${PROFILE}/TnC/init`]: () => ok({ tnCConsentMetaList: TERMS }),
    [`POST ${PROFILE}/TnC/ack`]: (request) => {
      // The number of accepted entries is compared with the number of terms: with two terms, a
      // list of one is refused and a list of two passes.
      if (readList(request.body, 'metaRequest').length < TERMS.length) {
        return failure(400, 'CONSENT_INCOMPLETE', 'Not all terms were accepted');
      }
      journeyOf(world, request.agentId).hasConsented = true;
      return ok();
    },
    [`GET ${PROFILE}/zv/init`]: ({ agentId }) => {
      const isVerified = world.person(agentId).status === 'ACTIVE';
      // Set only while the person is not yet active; onVerified relies on it.
      journeyOf(world, agentId).hasStartedVerification = !isVerified;
      return ok({
        state: isVerified ? 'SUCCESS' : 'CREATED',
        workflowId: `zv-${agentId}`,
        kycInitiationRequired: !isVerified,
      });
    },
  }),
  onVerified: (world, agentId) => {
    // Reads the map directly instead of through journeyOf, so agents without a journey get no
    // entry and keep their status.
    if (journeysOf(world).get(agentId)?.hasStartedVerification) world.person(agentId).status = 'ACTIVE';
  },
  outside: {
    'The new agent opens the link in the e-mail': (world) => {
      // A Map keeps the order of insertion, so of several waiting agents the one whose journey
      // began first is taken. Each run verifies one agent.
      const waiting = [...journeysOf(world)].find(
        ([, { email, isEmailVerified }]) => email && !isEmailVerified,
      );
      if (!waiting) return undefined;
      const [agentId, journey] = waiting;
      journey.isEmailVerified = true;
      // The search has already ruled out an empty address, so the fallback only satisfies the
      // type.
      world.person(agentId).email = journey.email ?? '';
      return `${journey.email} is verified.`;
    },
  },
};
