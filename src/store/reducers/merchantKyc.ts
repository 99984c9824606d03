import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface MerchantKycState {
  /** Route to return to. */
  parentScreen: string;
  selectedDocType: string;
  migrationStep: string;
  history: unknown[];
  businessType?: string;
}

const initialState: MerchantKycState = {
  parentScreen: ROUTERS.ZubDashboard,
  selectedDocType: '',
  migrationStep: AppConstants.KYC,
  history: [],
};

export const merchantKycReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_KYC_PARENT_SCREEN]: 'parentScreen',
  [ACTION_TYPE.CLEAR_KYC_PARENT_SCREEN]: () => ({ parentScreen: ROUTERS.ZubDashboard }),
  [ACTION_TYPE.LOAD_KYC_DOC_TYPE]: ({ docType }: { docType: string }) => ({ selectedDocType: docType }),
  [ACTION_TYPE.LOAD_MIGRATION_STEP]: 'migrationStep',
  [ACTION_TYPE.LOAD_KYC_HISTORY]: 'history',
  [ACTION_TYPE.CLEAR_KYC_HISTORY]: () => ({ history: [] }),
  [ACTION_TYPE.LOAD_BUSINESS_TYPE]: 'businessType',
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => ({ ...initialState, businessType: undefined }),
});
