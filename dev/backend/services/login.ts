/*
 * Signs the agent in with two requests: the first sends a passcode, to the profile's own number
 * only; the second checks it.  A refusal is returned as it is, and without one new tokens are
 * made.
 */
import { failure, ok, textField } from '../answers';
import type { Service } from '../server';
import { refusePasscode, sendPasscode } from './passcode';

export const login: Service = (world) => ({
  'POST apis/sarnet/v2/auth/login/initiate': (request) => {
    const phoneNumber = textField(request, 'endpoint');
    return phoneNumber === world.profile.phoneNumber
      ? ok(sendPasscode(world, phoneNumber))
      : failure(404, 'USER_NOT_REGISTERED', 'No such user');
  },
  'POST apis/sarnet/v2/auth/login': (request) =>
    refusePasscode(world, request) ??
    ok({
      token: world.nextId('agent-token-'),
      refreshToken: world.nextId('refresh-token-'),
      userId: world.profile.userId,
      prefix: 'O-Bearer',
    }),
});
