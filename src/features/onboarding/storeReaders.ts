/*
 * Gives the current merchant's slice in two ways: as a snapshot for code outside components, and
 * as a subscription that redraws.
 */
import { AppStore } from '../../store/AppStore';
import type { CurrentMerchantDetails } from '../../store/reducers/currentMerchantSlices';
import { useAppSelector } from '../../store/storeHooks';

export const currentMerchant = (): CurrentMerchantDetails => AppStore.getState().currentMerchantDetails;

export const useCurrentMerchant = (): CurrentMerchantDetails =>
  useAppSelector((state) => state.currentMerchantDetails);
