/*
 * Loads and keeps the data of the address step: the store's registered address, the vendor's
 * states and districts for its PIN code, and the agent's choices among them. Opening the screen
 * starts both requests side by side, and so does coming back from the address editor. Choices
 * survive a reload as long as the PIN code stays the same. If either request fails, an error sheet
 * appears and closing it leaves the step.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { ServiceOptionNetworkHelper } from '../../../../features/store/shared/ServiceOptionNetworkHelper';
import { whenBackOn } from '../../../../navigation/openScreens';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { getObjectValue } from '../../../../utils/object';
import { readList, readText, readTexts } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { answerOf } from '../../../shared/DeviceAnswer';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';
import type { MappingLocation } from '../saleChoices';

interface StateEntry {
  state: string;
  districts: string[];
}

interface AddressState extends MappingLocation {
  storeAddress: unknown;
  stateList: StateEntry[];
  isLoading: boolean;
}

type Deliver = (results: readonly string[]) => void;

/**
 * Spread before new values to drop choices that hang on an earlier state or PIN code.
 */
const NO_CHOICE = { state: '', district: '', city: '', locality: '' };

/**
 * Gives the entry only when there is nothing to choose between; an empty, missing or longer list
 * gives undefined.
 */
const onlyOne = <Entry>(list: readonly Entry[] = []): Entry | undefined =>
  list.length === 1 ? list[0] : undefined;

const readStates = (data: unknown): StateEntry[] =>
  readList(data, 'stateDataList').map((entry) => ({
    state: readText(entry, 'state'),
    districts: readTexts(entry, 'districts'),
  }));

export class PosAddressDetailsDataProvider extends PosRegistrationProvider {
  readonly state = new ViewState<AddressState>({
    storeAddress: undefined,
    stateList: [],
    pinCode: '',
    ...NO_CHOICE,
    isLoading: false,
  });
  /**
   * Set at the first failure and not reset, since closing the sheet leaves the screen.
   */
  private isLeaving = false;

  constructor(
    life: ScreenLife,
    private readonly vendor: string,
  ) {
    super(life);
  }

  /**
   * An arrow field, because it is handed over as a bare callback and must keep its `this`.
   */
  readonly fetchInitialData = (): void => {
    void this.fetchStateDistrictData();
    void this.getMerchantOnboardingAddress();
  };

  /**
   * District, city and locality belong to the former state, so they are emptied; the PIN code
   * stays.
   */
  readonly chooseState = (state = ''): void => this.state.update({ ...NO_CHOICE, state });

  readonly fetchCityData = async (text: string, deliver: Deliver): Promise<void> => {
    // Read at the time of each search, so the query follows the state chosen last.
    const { state, pinCode } = this.state.value;
    const { data } = await answerOf(
      PosRegistrationDataSource.fetchCityData(state, text, this.vendor, pinCode),
    );
    deliver(readTexts(data, 'cities'));
  };

  readonly fetchLocalityData = async (text: string, deliver: Deliver): Promise<void> => {
    // The locality search is narrowed by the city as well, which is why the screen empties the
    // locality when a new city is picked.
    const { state, city, pinCode } = this.state.value;
    const { data } = await answerOf(
      PosRegistrationDataSource.fetchLocalityData(state, city, text, this.vendor, pinCode),
    );
    deliver(readTexts(data, 'locations'));
  };

  /** The edit may change the PIN code, and with it the directory. */
  readonly editAddress = (): void => {
    const { life, merchantId, storeId } = this;
    if (!life.isOnTop) return;
    postBulkEvent(AnalyticsEvents.POS_EDIT_ADDRESS, { merchantId, storeId });
    NavigationHelper.push(ROUTERS.ServiceOptions, {
      merchantData: { storeId, merchantId },
      parentScreen: ROUTERS.PosAddressDetails,
      serviceToOpen: AppConstants.MANAGE_ADDRESS,
    });
    // Loads both addresses anew on return, as the editor may have changed either.
    whenBackOn(life, this.fetchInitialData);
  };

  private async fetchStateDistrictData(): Promise<void> {
    // A reload can overtake a request still under way. Only the newest answer may touch the state,
    // the busy flag included, or an old PIN code could replace the new one.
    const isNewest = this.life.newest('states');
    this.state.update({ isLoading: true });
    const { success, data, errorMsg } = await answerOf(
      PosRegistrationDataSource.fetchStateDistrictData(this.merchantId, this.storeId, this.vendor),
    );
    if (!isNewest()) return;
    this.state.update({ isLoading: false });
    // A successful answer without a PIN code counts as a failure too: the city and locality
    // searches need it.
    const pinCode = success ? readText(data, 'pinCode') : '';
    if (!pinCode) return this.leaveWith(errorMsg);

    const stateList = readStates(data);
    // Same PIN code, same directory: the list is refreshed and the agent's choices stay.
    if (pinCode === this.state.value.pinCode) return this.state.update({ stateList });
    // Fills in what leaves no choice. One state with one district sets both; one state with three
    // districts sets the state and leaves the district empty; two states leave both empty.
    const only = onlyOne(stateList);
    this.state.update({
      ...NO_CHOICE,
      pinCode,
      stateList,
      state: only?.state ?? '',
      district: onlyOne(only?.districts) ?? '',
    });
  }

  private async getMerchantOnboardingAddress(): Promise<void> {
    const isNewest = this.life.newest('address');
    const { success, data, errorMsg } = await answerOf(
      ServiceOptionNetworkHelper.getStoreDetails(this.storeId, this.merchantId),
    );
    if (!isNewest()) return;
    if (success) this.state.update({ storeAddress: getObjectValue(data, 'storeDetails.segregatedAddress') });
    else this.leaveWith(errorMsg, 'navigate');
  }

  /** Both requests may fail: one sheet, one step back. */
  private leaveWith(errorMsg: string | undefined, trackedAs?: 'navigate'): void {
    // The second failure finds the flag set and shows nothing, so sheets don't stack and the step
    // isn't left twice.
    if (!this.isLeaving) this.failAndLeave(errorMsg, 'fetchStateDistrictData=>failure', 'onClose', trackedAs);
    this.isLeaving = true;
  }
}
