/*
 * Signs agents in by passcode and describes them to the app. Initiate finds the person by number
 * and sends a passcode; login first lets refusePasscode judge the request and draws new token ids
 * only when it has no objection. After that, the profile and permission requests read the person
 * by agent id, and both profile requests share profileOf, so an agent looks the same to themselves
 * and to others.
 */
import { failure, ok, textField } from '../../answers';
import type { ServerRequest, Topic } from '../../types';
import type { Person } from '../../world/people';
import { agentPermissions } from '../../world/permissions';
import type { World } from '../../world/World';
import { refusePasscode, sendPasscode } from '../passcodes/passcodes';

/** A person as the agent service describes them. */
export function profileOf(world: World, person: Person) {
  // Permissions are taken out because they have a request of their own, and sectorIds because only
  // the sector names are sent, joined as in "A and B". What remains of the person is passed on
  // unchanged, so a field newly added to Person shows up in the profile too. A null managerId
  // becomes undefined, which JSON leaves out. managerRole is set only for someone who has a team.
  const { permissions: _permissions, sectorIds, managerId, ...profile } = person;
  return {
    ...profile,
    managerId: managerId ?? undefined,
    managerRole: world.teamOf(person.userId).length > 0 ? person.role : undefined,
    userKycdetails: { kycRequired: false, kycRecommended: false, kycStatus: 'COMPLETED' },
    attributes: {
      SHORT_NOTE: sectorIds.map((sectorId) => world.sector(sectorId).name).join(' and '),
      LAST_ACTIVE_DATE: new Date().toISOString(),
      PASSCODE_BYPASS_ALLOWED: false,
    },
  };
}

/**
 * The name is that of the request field holding the number, which differs between the two steps:
 * endpoint for initiate, phoneNumber for login.
 */
const personCalled = (world: World, request: ServerRequest, name: string): Person | undefined =>
  world.people.find(({ phoneNumber }) => phoneNumber === textField(request, name));

/** Sign-in, profile and permissions. */
export const agentsTopic: Topic = {
  answers: (world) => ({
    'POST apis/sarnet/v2/auth/login/initiate': (request) => {
      const person = personCalled(world, request, 'endpoint');
      return person
        ? ok(sendPasscode(world, person.phoneNumber))
        : failure(404, 'USER_NOT_REGISTERED', 'No such user');
    },
    'POST apis/sarnet/v2/auth/login': (request) =>
      refusePasscode(world, request) ??
      ok({
        token: world.nextId('agent-token-'),
        refreshToken: world.nextId('refresh-token-'),
        userId: personCalled(world, request, 'phoneNumber')?.userId,
        prefix: 'O-Bearer',
      }),
    'GET apis/sarnet/v1/user/permissions': ({ agentId }) => {
      // Tests sign in ids of their own.
      const permissions = world.people.find(({ userId }) => userId === agentId)?.permissions;
      // The usual agent permissions stand in both for a person without a list of their own and for
      // an id that belongs to nobody. An empty list is kept as it is, since ?? replaces only null
      // and undefined.
      return ok((permissions ?? agentPermissions()).map((permission) => ({ permission })));
    },
    'GET apis/sarnet/v1/user/:agentId/profile': ({ params }) =>
      ok(profileOf(world, world.person(params.agentId))),
    'GET apis/sarnet/v1/user/selfProfile': ({ agentId }) => ok(profileOf(world, world.person(agentId))),
    'GET apis/sarnet/v1/user/kyc/init': () =>
      ok({ kycInitiationRequired: true, workflowId: 'workflow-kyc-1' }),
    'GET apis/sarnet/v1/user/noc/status': () => ok({ nocStatus: true }),
  }),
};
