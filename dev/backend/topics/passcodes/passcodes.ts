import { failure, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import { state, type World } from '../../world/World';

/** The passcode that every sample phone receives. */
export const SAMPLE_PASSCODE = '12345';

/** Phone numbers by the token of the passcode that was sent to them, the newest last. */
export const passcodesOf = state(() => new Map<string, string>());

/** Sends a passcode; earlier ones for the same number stop working. */
export function sendPasscode(world: World, phoneNumber: string): { token: string } {
  for (const [token, receiver] of passcodesOf(world)) {
    if (receiver === phoneNumber) {
      passcodesOf(world).delete(token);
    }
  }
  const token = world.nextId('passcode-');
  passcodesOf(world).set(token, phoneNumber);
  return { token };
}

/** The refusal, or undefined when number, token and passcode belong together. */
export function refusePasscode(world: World, request: ServerRequest): ServerAnswer | undefined {
  const receiver = passcodesOf(world).get(textField(request, 'token'));
  if (receiver === undefined || receiver !== textField(request, 'phoneNumber')) {
    return failure(400, 'OTP_EXPIRED', 'The passcode is no longer valid');
  }
  return textField(request, 'otp') === SAMPLE_PASSCODE
    ? undefined
    : failure(400, 'INVALID_OTP', 'Wrong passcode');
}
