import { MerchantContext } from '../context/MerchantContext';
import { holdFieldsOf, holdFlowStores } from '../devices/shared/FlowStore';
import { AgentOnboardingLeadGenContext } from '../features/agentOnboarding/newAgent/AgentOnboardingLeadGenContext';
import { holdStoreImageContext } from '../features/storeImages/shared/StoreImageBaseController';
import { TasksDataStore } from '../features/tasks/shared/TasksDataStore';
import type { HoldSubject } from '../navigation/coveredWork';
import { NetworkBridge } from '../net/NetworkBridge';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppStore } from '../store/AppStore';
import { RESTORE_MERCHANT_SLICES, RESTORE_SCREEN_SLICES } from '../store/rootReducer';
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

/** What a form or page has stored is of no use once that has closed: the next one would begin with it. */
const holdScreens = (): ReturnType<HoldSubject> => {
  const from = AppStore.getState();
  const restoreNewAgent = holdFieldsOf(AgentOnboardingLeadGenContext.getInstance())();
  return (isSameScreen) => {
    if (!isSameScreen) return;
    restoreNewAgent();
    AppStore.dispatch({ type: RESTORE_SCREEN_SLICES, from });
  };
};

/** A device flow gets its own token back. A passcode's session that has ended is never brought back. */
const holdToken = (): ReturnType<HoldSubject> => {
  const timer = new TimerDataProvider();
  const { token, kind } = NetworkBridge.getSession();
  const hasEnded = kind === 'passcode' && !timer.isTimerRunning();
  return (isSameScreen) => {
    if (token === NetworkBridge.getSessionToken()) return;
    // What the work above has left behind, after its countdown or its device flow, is not this one's.
    if (!timer.isTimerRunning()) NetworkBridge.dropSessionToken();
    if (!token || hasEnded) return;
    if (kind === 'flow') {
      if (!isSameScreen) return;
      timer.clearTimer();
      NetworkBridge.setSessionToken(token, kind);
    } else if (timer.isTimerRunning() && !NetworkBridge.getSessionToken()) {
      // A device flow's first page has put it aside, and its countdown has run on.
      NetworkBridge.setSessionToken(token, kind);
    }
  };
};

/** Everything that says whom the screens work for. */
export const holdSubject: HoldSubject = () => {
  const restorers: ReturnType<HoldSubject>[] = [
    holdMerchant(),
    holdScreens(),
    TasksDataStore.getInstance().hold(),
    holdStoreImageContext(),
    holdFlowStores(),
    holdToken(),
  ];
  return (isSameScreen) => {
    for (const restore of restorers) restore(isSameScreen);
  };
};
