/*
 * Lets a manager look up roles and possible managers, check a phone number and create the agent.
 * Everything works on world.people: the managers are filtered from it, the number is compared with
 * it, and a created agent is pushed onto it. The check request and the creation share refuseTaken,
 * so both judge a number by the same rule.
 */
import { readList, readText } from '../../../../src/utils/read';
import { failure, field, ok } from '../../answers';
import type { Service } from '../../types';
import type { Person } from '../../world/people';
import { person } from '../../world/people';

const ONBOARDING = 'apis/sarnet/v1/onboarding';

const ROLES = [
  { agentType: 'AGENT', displayName: 'Field Agent', managerRequired: true, payeeManagerRequired: false },
  { agentType: 'FREELANCER', displayName: 'Freelancer', managerRequired: true, payeeManagerRequired: true },
  { agentType: 'TL', displayName: 'Team Lead', managerRequired: false, payeeManagerRequired: false },
];

/**
 * The person's userId and role go out as agentId and agentType.
 */
const asManager = ({ userId, name, role, phoneNumber }: Person) => ({
  agentId: userId,
  name,
  agentType: role,
  phoneNumber,
});

/** A manager creates a new agent, who can then sign in with their number. */
export const newAgentAnswers: Service = (world) => {
  // A function rather than a list, so that each request sees the people as they are then,
  // including those just created. Every role other than AGENT counts as a manager.
  const managers = () => world.people.filter(({ role }) => role !== 'AGENT').map(asManager);
  // Gives a refusal or undefined, so a caller can go on with ?? or an early return. Numbers are
  // compared as exact strings.
  const refuseTaken = (number: string | undefined) =>
    world.people.some(({ phoneNumber }) => phoneNumber === number)
      ? failure(400, 'PHONE_NUMBER_TAKEN', 'An agent with this number exists already')
      : undefined;

  return {
    [`GET ${ONBOARDING}/list/roles`]: () => ok(ROLES),
    [`GET ${ONBOARDING}/fetch/eligible/managers`]: () => ok(managers()),
    [`GET ${ONBOARDING}/isEligible/manager`]: ({ query }) => {
      const manager = managers().find(({ phoneNumber }) => phoneNumber === query.searchedPhoneNumber);
      return manager
        ? ok(manager)
        : failure(404, 'MANAGER_NOT_ELIGIBLE', 'No eligible manager has this number');
    },
    [`GET ${ONBOARDING}/check/eligibility/:phoneNumber`]: ({ params }) =>
      refuseTaken(params.phoneNumber) ?? ok(),
    [`POST ${ONBOARDING}/profile/create`]: (request) => {
      const profile = field(request, 'userCreationRequestByManager');
      const phoneNumber = readText(profile, 'phoneNumber');
      // Checked again here, since the number may have been taken after the eligibility request.
      // Returning before nextId means that a refusal neither uses up an id nor adds a person.
      const refusal = refuseTaken(phoneNumber);
      if (refusal) return refusal;
      // Without a managerId the manager who sends the request becomes the agent's manager. The
      // status is not ACTIVE, so the new agent is led through the onboarding journey first. Once
      // pushed, the number is taken: sending the same creation twice gives PHONE_NUMBER_TAKEN the
      // second time.
      world.people.push(
        person(world.nextId('AG261226'), readText(profile, 'name'), phoneNumber, {
          status: 'ONBOARDING_INITIATED',
          managerId: readText(profile, 'managerId') || request.agentId,
          sectorIds: readList(profile, 'sectors').map(String),
        }),
      );
      return ok();
    },
  };
};
