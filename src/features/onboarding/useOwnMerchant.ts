import { useLayoutEffect, useRef } from 'react';
import { AppConstants } from '../../constants/AppConstants';
import { useIsOnTop } from '../../navigation/useIsOnTop';
import { useScreenLife } from '../../navigation/useScreenLife';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import type { AppThunk } from '../../store/AppStore';
import { AppStore } from '../../store/AppStore';
import type { CurrentMerchantDetails } from '../../store/reducers/currentMerchantSlices';
import { useAppDispatch } from '../../store/storeHooks';
import { readText } from '../../utils/read';
import { restoreMerchant } from './shared/actions/currentMerchantSetters';
import { clearKYCHistory } from './shared/actions/merchantKycActions';
import { addToQRPOS } from './shared/actions/qrListActions';
import { currentMerchant } from './storeReaders';

const heldMerchant = () => {
  const { currentMerchantDetails: merchant, currentMerchantQRDetails } = AppStore.getState();
  return { merchant, qrCodes: currentMerchantQRDetails.qrCode };
};

type HeldMerchant = ReturnType<typeof heldMerchant>;

/** A merchant that is still to be created has only its phone number. */
const identityOf = ({ merchantId, merchantDetails }: CurrentMerchantDetails): string =>
  merchantId || readText(merchantDetails, 'phoneNumber');

const turnBackTo =
  ({ merchant, qrCodes }: HeldMerchant): AppThunk =>
  (dispatch) => {
    const current = currentMerchant();
    if (identityOf(current) !== identityOf(merchant)) {
      // Both may be the other merchant's by now.
      new TimerDataProvider().endSession();
      dispatch(clearKYCHistory());
    } else if (current.currentStoreId === merchant.currentStoreId) {
      return;
    }
    dispatch(restoreMerchant(merchant));
    dispatch(addToQRPOS(AppConstants.QRCODE, qrCodes));
  };

/**
 * For a step that acts on the current merchant. A notification can open another merchant above it; back on top, the
 * step makes its own merchant and store the current ones again, so that what was typed goes to whom it is about.
 */
export const useOwnMerchant = (isWanted = true): void => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  const isOnTop = useIsOnTop();
  const own = useRef<HeldMerchant>(undefined);

  useLayoutEffect(() => {
    if (!isOnTop || !isWanted) return undefined;
    if (own.current) dispatch(turnBackTo(own.current));
    own.current = heldMerchant();
    return AppStore.subscribe(() => {
      if (life.isOnTop) own.current = heldMerchant();
    });
  }, [dispatch, life, isOnTop, isWanted]);
};
