import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SAMPLE_PASSCODE } from '../dev/backend/topics/passcodes/passcodes';
import type { Stage, Store } from '../dev/backend/world/merchants';
import { remote } from '../dev/host/remoteControl';
import { clearMerchantDetails } from '../src/features/onboarding/shared/actions/currentMerchantSetters';
import {
  getMerchantDetails,
  WHOLE_MERCHANT,
} from '../src/features/onboarding/shared/actions/getMerchantDetails';
import { AppStore } from '../src/store/AppStore';
import { press } from './press';
/** Makes a sample store and its merchant the current ones, as a store page or the review hub would have. */
export async function openStore(storeId: string): Promise<Store> {
  const store = remote.world().store(storeId);
  AppStore.dispatch(clearMerchantDetails());
  await AppStore.dispatch(getMerchantDetails(store.merchantId, WHOLE_MERCHANT, undefined, storeId));
  await waitFor(() => expect(AppStore.getState().ajaxStatus.state).toBe('completed'));
  return store;
}

/** The first sample store whose merchant stands at a stage. */
export const storeAt = (stage: Stage): string => {
  const world = remote.world();
  return world.stores.find(({ merchantId }) => world.merchant(merchantId).stage === stage)?.storeId ?? '';
};

export const pressLabelled = (label: string, place = 0): Promise<void> =>
  act(
    async () => void fireEvent.press(screen.getAllByLabelText(label)[place] ?? screen.getByLabelText(label)),
  );

/** Types a passcode into the open dialog and submits it. */
export async function enterPasscode(passcode = SAMPLE_PASSCODE): Promise<void> {
  await screen.findByLabelText('Passcode digit 1');
  for (const [box, digit] of [...passcode].entries()) {
    fireEvent.changeText(screen.getByLabelText(`Passcode digit ${box + 1}`), digit);
  }
  await press('SUBMIT');
}

/** Lets the time pass in which buttons ignore a second press. */
export const pause = (ms = 1100): Promise<void> => act(() => jest.advanceTimersByTimeAsync(ms));
