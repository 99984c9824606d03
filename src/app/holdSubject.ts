import { MerchantContext } from '../context/MerchantContext';
import { holdStoreImageContext } from '../features/storeImages/shared/StoreImageBaseController';
import { TasksDataStore } from '../features/tasks/shared/TasksDataStore';
import type { HoldSubject } from '../navigation/coveredWork';
import { NetworkBridge } from '../net/NetworkBridge';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppStore } from '../store/AppStore';
import { RESTORE_MERCHANT_SLICES } from '../store/rootReducer';
import { readText } from '../utils/read';

const currentIds = () => {
  const { merchantId, currentStoreId, merchantDetails } = AppStore.getState().currentMerchantDetails;
  return {
    merchantId,
    storeId: currentStoreId,
    phoneNumber: readText(merchantDetails, 'phoneNumber'),
    eventsMerchantId: MerchantContext.getMerchantId(),
    eventsStoreId: MerchantContext.getStoreId(),
  };
};

/** What was changed about the same merchant and store stays. */
const holdMerchant = (): (() => void) => {
  const then = currentIds();
  const from = AppStore.getState();
  return () => {
    const now = currentIds();
    // One that was still to be created had only its phone number, and may have got its ids since.
    if (!then.merchantId && then.phoneNumber && then.phoneNumber === now.phoneNumber) return;
    MerchantContext.setMerchantId(then.eventsMerchantId);
    MerchantContext.setStoreId(then.eventsStoreId);
    const isSameMerchant =
      then.merchantId === now.merchantId && (then.merchantId || then.phoneNumber === now.phoneNumber);
    if (isSameMerchant && then.storeId === now.storeId) return;
    // It may be the other merchant's by now.
    if (!isSameMerchant) new TimerDataProvider().endSession();
    AppStore.dispatch({ type: RESTORE_MERCHANT_SLICES, from });
  };
};

/** Everything that says whom the screens work for. The device flows keep their own, and run one at a time. */
export const holdSubject: HoldSubject = () => {
  const restorers = [holdMerchant(), TasksDataStore.getInstance().hold(), holdStoreImageContext()];
  // Without a countdown the host's token is a device flow's. A passcode's session is never brought back.
  const flowToken = new TimerDataProvider().isTimerRunning() ? '' : NetworkBridge.getSessionToken();
  return (isSameScreen) => {
    for (const restore of restorers) restore();
    if (isSameScreen && flowToken && flowToken !== NetworkBridge.getSessionToken()) {
      new TimerDataProvider().clearTimer();
      NetworkBridge.setSessionToken(flowToken);
    }
  };
};
