import { failure, ok, textField } from '../answers';
import { merchants } from '../seed/merchants';
import type { Service } from '../server';
import { refusePasscode, sendPasscode } from './passcode';

/** A merchant's passcode opens the session in which an agent may change the merchant's data. */
export const merchantPasscode: Service = (world) => ({
  'POST apis/merchant-onboarding/v3/fos-app/otp/send': (request) => {
    const phoneNumber = textField(request, 'phoneNumber');
    return merchants.some((merchant) => merchant.phoneNumber === phoneNumber)
      ? ok(sendPasscode(world, phoneNumber))
      : failure(404, 'MERCHANT_NOT_FOUND', 'No merchant has this number');
  },
  'POST apis/merchant-onboarding/v3/fos-app/otp/verify': (request) =>
    refusePasscode(world, request) ?? ok({ verified: true, sessionToken: world.nextId('merchant-session-') }),
});
