import { AppStore } from '../../store/AppStore';
import type { CurrentMerchantDetails } from '../../store/reducers/currentMerchantDetails';
import { useAppSelector } from '../../store/useAppSelector';

export const currentMerchant = (): CurrentMerchantDetails => AppStore.getState().currentMerchantDetails;

export const useCurrentMerchant = (): CurrentMerchantDetails =>
  useAppSelector((state) => state.currentMerchantDetails);
