/*
 * Holds the sector that is open: its id, details, users and merchants, and the screen to go back
 * to. The parts arrive in separate actions, each replacing its own field, so a new id alone does
 * not remove the previous sector's data.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface SectorDetailState {
  selectedSectorId: string;
  currentSectorDetail: unknown[];
  currentSectorUsers: unknown[];
  sectorMerchantList: unknown[];
  /**
   * Loaded by its own action, so it can differ from the length of sectorMerchantList.
   */
  totalSectorMerchants: number;
  /** Route to return to. */
  parentScreen: string;
}

const initialState: SectorDetailState = {
  selectedSectorId: '',
  currentSectorDetail: [],
  currentSectorUsers: [],
  sectorMerchantList: [],
  totalSectorMerchants: 0,
  parentScreen: ROUTERS.ZubDashboard,
};

export const sectorDetailReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_CURRENT_SECTOR_DETAIL]: ({ sectorDetail }: { sectorDetail: unknown[] }) => ({
    currentSectorDetail: sectorDetail,
  }),
  [ACTION_TYPE.LOAD_CURRENT_SECTOR_USERS]: ({ users }: { users: unknown[] }) => ({
    currentSectorUsers: users,
  }),
  [ACTION_TYPE.LOAD_SECTOR_MERCHANT_LIST]: ({ merchantList }: { merchantList: unknown[] }) => ({
    sectorMerchantList: merchantList,
  }),
  [ACTION_TYPE.LOAD_SELECTED_SECTOR_ID]: ({ sectorId }: { sectorId: string }) => ({
    selectedSectorId: sectorId,
  }),
  [ACTION_TYPE.LOAD_TOTAL_SECTOR_MERCHANTS]: 'totalSectorMerchants',
  [ACTION_TYPE.LOAD_SECTOR_DETAIL_PARENT_SCREEN]: 'parentScreen',
  // Resets parentScreen to the dashboard route as well, so load a different return route after
  // this action, not before.
  [ACTION_TYPE.CLEAR_SECTOR_DETAIL]: () => initialState,
});
