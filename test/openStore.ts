import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Stage, Store } from '../dev/backend/world/merchants';
import { remote } from '../dev/host/remoteControl';
import { clearMerchantDetails } from '../src/features/onboarding/shared/actions/currentMerchantSetters';
import {
  getMerchantDetails,
  WHOLE_MERCHANT,
} from '../src/features/onboarding/shared/actions/getMerchantDetails';
import { AppStore } from '../src/store/AppStore';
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
