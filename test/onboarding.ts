/*
 * Drives the onboarding screens through the shared `AppStore`, the sample world behind `remote`
 * and the rendered `screen`. A test first empties the state that outlives it, then makes a sample
 * merchant current by dispatching its id and loading its details, and then types and presses as an
 * agent would. The helpers that let time pass move Jest's clock, so `startWithoutMerchant` has to
 * run before them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SAMPLE_PASSCODE } from '../dev/backend/topics/passcodes/passcodes';
import type { Merchant, Stage } from '../dev/backend/world/merchants';
import { MERCHANTS } from '../dev/backend/world/sampleMerchants';
import { remote } from '../dev/host/remoteControl';
import { ROUTERS } from '../src/constants/ROUTERS';
import { AlertDataProvider } from '../src/device/AlertDataProvider';
import {
  clearMerchantDetails,
  resumeMerchant,
} from '../src/features/onboarding/shared/actions/currentMerchantSetters';
import {
  getMerchantDetails,
  WHOLE_MERCHANT,
} from '../src/features/onboarding/shared/actions/getMerchantDetails';
import { NavigationHelper } from '../src/routing/NavigationHelper';
import { redirectNotification } from '../src/routing/redirectNotification';
import { TimerDataProvider } from '../src/session/TimerDataProvider';
import { ACTION_TYPE } from '../src/store/ACTION_TYPE';
import { AppStore } from '../src/store/AppStore';
import { FORGET_AGENT } from '../src/store/rootReducer';
import { letTimePass, press, settle } from './steps';
/** Steps that the tests of an onboarding share. They run on faked timers. */

export const FOS = 'apis/merchant-onboarding/v3/fos-app';

/** For `beforeEach`: the store and the merchant session outlive a test. */
export const startWithoutMerchant = (): void => {
  jest.useFakeTimers();
  AppStore.dispatch({ type: FORGET_AGENT });
  AppStore.dispatch({ type: ACTION_TYPE.END_API_CALL });
  AppStore.dispatch(clearMerchantDetails());
  new TimerDataProvider().clearTimer();
  new AlertDataProvider().closeAlert();
};

export const typeInto = async (label: string, text: string): Promise<void> => {
  // The blur below gets an `act` of its own and looks the field up again, so its handler comes
  // from the render that already holds the new text.
  await act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
  await act(async () => fireEvent(screen.getByLabelText(label), 'blur'));
};

export const enterPasscode = async (passcode = SAMPLE_PASSCODE): Promise<void> => {
  // Labels count from 1 while `entries()` counts from 0: "57" puts 5 into "Passcode digit 1" and 7
  // into "Passcode digit 2". A passcode longer than the row of boxes throws at the lookup.
  for (const [box, digit] of [...passcode].entries()) {
    fireEvent.changeText(screen.getByLabelText(`Passcode digit ${box + 1}`), digit);
  }
  await press('SUBMIT');
  await letTimePass(0);
};

export const merchantAt = (stage: Stage): Merchant => {
  // Several merchants may share a stage; the first in the world's order wins.
  const merchant = remote.world().merchants.find((sample) => sample.stage === stage);
  if (!merchant) throw new Error(`No sample merchant stands at ${stage}`);
  return merchant;
};

/** Makes the sample merchant of a stage the current one, as the review hub would have. */
export const openMerchantAt = async (stage: Stage): Promise<Merchant> => {
  const merchant = merchantAt(stage);
  AppStore.dispatch(resumeMerchant(merchant.merchantId));
  // Not awaited: the load has only the zero-length step below to finish, so an answer that hangs
  // on a later timer is still out when the merchant is returned.
  void AppStore.dispatch(getMerchantDetails(merchant.merchantId, WHOLE_MERCHANT));
  await letTimePass(0);
  return merchant;
};

/** A notification opens another merchant above the screen, whose passcode is taken; then the agent comes back. */
export const visitAnotherMerchant = async (): Promise<void> => {
  // Each `settle` moves the faked clock by 1100 ms, so the whole visit takes at least 2200 ms off
  // any timer that is running.
  await settle(() => redirectNotification({ nav: { key: ROUTERS.ServiceOptions } }));
  await act(async () => {
    AppStore.dispatch(resumeMerchant(MERCHANTS.chai));
    await AppStore.dispatch(getMerchantDetails(MERCHANTS.chai, WHOLE_MERCHANT));
    new TimerDataProvider().startTimer();
  });
  // Only the route is taken back here. The other merchant's details and the started timer are left
  // for the app to deal with on return.
  await settle(() => NavigationHelper.goBack());
};
