/*
 * Reduces the store's record of the current merchant to one flat set of facts, and guards screens
 * that were opened without their ids. The same reader serves both ways in: a hook that follows the
 * store during render, and a plain function that takes a snapshot for code outside components.
 */
import { shallowEqual } from 'react-redux';
import { AppConstants } from '../../constants/AppConstants';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { showErrorModal } from '../../routing/showErrorModal';
import { wayOut } from '../../routing/wayOut';
import { AppStore } from '../../store/AppStore';
import type { CurrentMerchantDetails } from '../../store/reducers/currentMerchantSlices';
import { useAppSelector } from '../../store/storeHooks';
import { readFlag, readText } from '../../utils/read';

/** What the QR, photo and KYC screens read of the merchant being onboarded or serviced. */
const readMerchant = ({
  merchantId,
  currentStoreId,
  onboardingStage,
  merchantDetails,
  bankDetails,
}: CurrentMerchantDetails) => ({
  merchantId,
  storeId: currentStoreId,
  onboardingStage,
  isActive: onboardingStage === AppConstants.MO_STAGES_MAP.ACTIVE,
  merchantType: readText(merchantDetails, 'merchantType'),
  phoneNumber: readText(merchantDetails, 'phoneNumber'),
  nonPanConsent: readFlag(merchantDetails, 'nonPanConsent'),
  idAttempted: readFlag(merchantDetails, 'idAttempted'),
  panVerified: readFlag(merchantDetails, 'panVerified'),
  pobSelfDeclarationConsent: readFlag(merchantDetails, 'pobSelfDeclarationConsent'),
  accountHolderName: readText(bankDetails, 'accountHolderName'),
});

export type MerchantFacts = ReturnType<typeof readMerchant>;

/**
 * The values are those of the moment of the call, so call it again after a dispatch instead of
 * keeping the result.
 */
export const merchantFacts = (): MerchantFacts => readMerchant(AppStore.getState().currentMerchantDetails);

/**
 * The reader builds a new object on each run, so shallowEqual is what stops a re-render when no
 * fact has changed. This works while the facts are plain values; a freshly built array or object
 * among them would count as a change every time.
 */
export const useMerchantFacts = (): MerchantFacts =>
  useAppSelector((state) => readMerchant(state.currentMerchantDetails), shallowEqual);

/** False, with an error that leaves the screen, when a link has opened it without a merchant or store. */
export const hasIdsOrLeaves = (life: ScreenLife, ...ids: string[]): boolean => {
  // One empty id is enough to fail: ('M1', '') gives false, and the screen is left once the error
  // is closed.
  const hasAll = ids.every(Boolean);
  if (!hasAll) showErrorModal(life, { onClose: () => wayOut(life) });
  return hasAll;
};
