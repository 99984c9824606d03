import { failure, ok, textField } from '../answers';
import type { Service } from '../server';

/** The passcode that every sample phone receives. */
export const SAMPLE_PASSCODE = '12345';

export const login: Service = (world) => ({
  'POST apis/sarnet/v2/auth/login/initiate': (request) => {
    const phoneNumber = textField(request, 'endpoint');
    if (phoneNumber !== world.profile.phoneNumber) {
      return failure(404, 'USER_NOT_REGISTERED', 'No such user');
    }
    const token = world.nextId('passcode-');
    world.passcodes.clear();
    world.passcodes.set(token, { phoneNumber });
    return ok({ token });
  },
  'POST apis/sarnet/v2/auth/login': (request) => {
    const passcode = world.passcodes.get(textField(request, 'token'));
    if (!passcode || passcode.phoneNumber !== textField(request, 'phoneNumber')) {
      return failure(400, 'OTP_EXPIRED', 'The passcode is no longer valid');
    }
    if (textField(request, 'otp') !== SAMPLE_PASSCODE) {
      return failure(400, 'INVALID_OTP', 'Wrong passcode');
    }
    return ok({
      token: world.nextId('agent-token-'),
      refreshToken: world.nextId('refresh-token-'),
      userId: world.profile.userId,
      prefix: 'O-Bearer',
    });
  },
});
