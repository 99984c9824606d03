import { fireEvent, screen } from '@testing-library/react-native';
import type { Stage } from '../../dev/backend/world/merchants';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { resumeMerchant } from '../../src/features/onboarding/shared/actions/currentMerchantSetters';
import { TimerDataProvider } from '../../src/session/TimerDataProvider';
import { AppStore } from '../../src/store/AppStore';
import { enterPasscode, merchantAt } from '../onboarding';
import { settle } from '../steps';
import { opens, taps, types } from './moves';
import type { Move } from './Road';

/* The moves that the roads with a merchant share. */

export const entersPasscode: Move = async () => {
  await enterPasscode();
  await settle();
  // Some screens go on only a second after the passcode is accepted.
  await settle();
};

/** The hub of the sample merchant at this stage, with its passcode taken. */
export const opensHubAt =
  (stage: Stage): Move =>
  async () => {
    await settle(() => {
      AppStore.dispatch(resumeMerchant(merchantAt(stage).merchantId));
      new TimerDataProvider().startTimer();
    });
    await opens(ROUTERS.ReviewDetails)();
  };

const SEARCH_ENTRY = 'Type Merchant ID or Mobile Number';

export const findsStore = (phoneNumber: string, name: string): Move[] => [
  taps('Search merchants'),
  types(SEARCH_ENTRY, phoneNumber),
  () =>
    settle(() =>
      fireEvent(screen.getByLabelText(SEARCH_ENTRY), 'submitEditing', { nativeEvent: { text: phoneNumber } }),
    ),
  taps(name),
];

/** Takes a shop photo of the kind that stands in this row. */
export const photographs =
  (row: number): Move =>
  () => {
    const button = screen.getAllByText('Upload')[row];
    return settle(() => button && fireEvent.press(button));
  };

/** The service menu of a store, with the merchant's passcode taken. */
export const OPENS_SERVICES: Move[] = [
  ...findsStore('9900034567', 'Chai Katta'),
  taps('PROCEED'),
  taps('GENERATE PASSCODE'),
  entersPasscode,
];

/** The merchant's record and its KYC history are read with a POST. */
export const MERCHANT_READS = /v2\/merchants\/\w+$|kyc\/history$/;
