import { validPhoneNumber } from '../../../src/utils/validation';
import { failure, ok, textField } from '../answers';
import type { Service } from '../server';
import { refusePasscode, sendPasscode } from './passcode';

/**
 * A merchant's passcode opens the session in which an agent may change the merchant's data. A new merchant gets
 * one as well: it is asked for before the merchant is created.
 */
export const merchantPasscode: Service = (world) => ({
  'POST apis/merchant-onboarding/v3/fos-app/otp/send': (request) => {
    const phoneNumber = textField(request, 'phoneNumber');
    return validPhoneNumber(phoneNumber)
      ? ok(sendPasscode(world, phoneNumber))
      : failure(400, 'INVALID_PHONE_NUMBER', 'This is not a phone number');
  },
  'POST apis/merchant-onboarding/v3/fos-app/otp/verify': (request) =>
    refusePasscode(world, request) ?? ok({ verified: true, sessionToken: world.nextId('merchant-session-') }),
});
