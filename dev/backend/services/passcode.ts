import { failure, textField } from '../answers';
import type { ServerAnswer, ServerRequest } from '../types';
import type { World } from '../World';

/** The passcode that every sample phone receives. */
export const SAMPLE_PASSCODE = '12345';

/** Sends a passcode; earlier ones for the same number stop working. */
export function sendPasscode(world: World, phoneNumber: string): { token: string } {
  for (const [token, receiver] of world.passcodes) {
    if (receiver === phoneNumber) {
      world.passcodes.delete(token);
    }
  }
  const token = world.nextId('passcode-');
  world.passcodes.set(token, phoneNumber);
  return { token };
}

/** The refusal, or undefined when number, token and passcode belong together. */
export function refusePasscode(world: World, request: ServerRequest): ServerAnswer | undefined {
  const receiver = world.passcodes.get(textField(request, 'token'));
  if (receiver === undefined || receiver !== textField(request, 'phoneNumber')) {
    return failure(400, 'OTP_EXPIRED', 'The passcode is no longer valid');
  }
  return textField(request, 'otp') === SAMPLE_PASSCODE
    ? undefined
    : failure(400, 'INVALID_OTP', 'Wrong passcode');
}
