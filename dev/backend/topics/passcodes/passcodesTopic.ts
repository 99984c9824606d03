import { validPhoneNumber } from '../../../../src/utils/validation';
import { failure, ok, textField } from '../../answers';
import type { Topic } from '../../types';
import { passcodesOf, refusePasscode, SAMPLE_PASSCODE, sendPasscode } from './passcodes';

/**
 * A merchant's passcode opens the session in which an agent may change the merchant's data. A new merchant gets
 * one as well: it is asked for before the merchant is created.
 */
export const passcodesTopic: Topic = {
  answers: (world) => ({
    'POST apis/merchant-onboarding/v3/fos-app/otp/send': (request) => {
      const phoneNumber = textField(request, 'phoneNumber');
      return validPhoneNumber(phoneNumber)
        ? ok(sendPasscode(world, phoneNumber))
        : failure(400, 'INVALID_PHONE_NUMBER', 'This is not a phone number');
    },
    'POST apis/merchant-onboarding/v3/fos-app/otp/verify': (request) =>
      refusePasscode(world, request) ??
      ok({ verified: true, sessionToken: world.nextId('merchant-session-') }),
  }),
  outside: {
    'The passcode is read out': (world) => {
      const receiver = [...passcodesOf(world).values()].at(-1);
      return receiver && `${SAMPLE_PASSCODE} was sent to ${receiver}.`;
    },
  },
};
