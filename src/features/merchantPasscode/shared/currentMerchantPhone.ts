/*
 * Selects the phone number in the current merchant's details from the root state, as text.
 */
import type { RootState } from '../../../store/rootReducer';
import { readText } from '../../../utils/read';

export const currentMerchantPhone = ({ currentMerchantDetails }: RootState): string =>
  readText(currentMerchantDetails.merchantDetails, 'phoneNumber');
