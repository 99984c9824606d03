import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { filteredEntry } from '../../../components/inputs/filteredEntry';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { Page } from '../../../components/layout/Page';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { dismissKeyboard } from '../../../host/keyboard';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import type { AppDispatch } from '../../../store/AppStore';
import { closeSearchModal } from '../../../store/ModalActions';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { Loader } from '../../../uikit/status/Loader';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readShown, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { ViewState } from '../../../utils/ViewState';
import { CardNote } from '../ListCard';
import { readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import {
  clearSearchMerchantsServiceDetails,
  searchMerchantsServiceDetails,
} from './merchantsServiceSearchActions';
import { SearchResults } from './SearchResults';

const { NO_MERCHANT } = AppConstants;

/** Only the first page is ever asked for. */
const LIMIT = 20;

class MerchantsServiceSearchProvider {
  readonly state = new ViewState({ hasSearched: false, showSearchError: false, showLoader: false });

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
  ) {}

  async submit(text: string): Promise<void> {
    if (!AppConstants.MOBILE_REGEX.test(text)) {
      this.state.update({ showSearchError: true });
      return;
    }
    const isNewest = this.life.newest();
    this.state.set({ hasSearched: true, showSearchError: false, showLoader: true });
    await this.dispatch(searchMerchantsServiceDetails(text, 1, LIMIT));
    if (isNewest()) this.state.update({ showLoader: false });
  }

  open(merchantInfo: unknown, parentScreen: string): void {
    const { merchantId: MID, storeId: SID } = readStoreIds(merchantInfo);
    this.clear();
    postBulkEvent(AnalyticsEvents.SERVICE_MERCHANT_SELECTED, { MID, SID });
    NavigationHelper.push(ROUTERS.StoreDetail, {
      parentScreen: parentScreen || ROUTERS.ZubDashboard,
      merchantInfo,
    });
  }

  close(): void {
    this.clear();
    this.dispatch(closeSearchModal());
    wayOut(this.life);
  }

  private clear(): void {
    dismissKeyboard();
    this.dispatch(clearSearchMerchantsServiceDetails());
  }
}

const SearchError = styled(Body.M().Regular)`
  padding: ${Spacing.S16}px;
  color: ${Color.Tag.error};
`;

const renderLines = (store: unknown) => (
  <CardNote>{`${readShown(store, 'merchant.phoneNumber')} | ${readText(store, 'merchantId')}`}</CardNote>
);

interface MerchantsServiceSearchProps {
  /** Where the store page of a result returns to. */
  parentScreen?: unknown;
}

/** Finds, by mobile number, a merchant among those whom the agent may service. */
export const MerchantsServiceSearch = (params: MerchantsServiceSearchProps) => {
  const dispatch = useAppDispatch();
  const provider = useDataProvider((life) => new MerchantsServiceSearchProvider(life, dispatch));
  const { hasSearched, showSearchError, showLoader } = useObservable(provider.state);
  const stores = useAppSelector((state) => state.merchantsServiceSearch.merchantsServiceList);
  const parentScreen = readText(params, 'parentScreen');
  const [text, setText] = useState('');

  useEffect(() => {
    postBulkEvent(AnalyticsEvents.MERCHANT_SERVICE_SEARCH_SCREEN, {
      screen: 'MERCHANT_SERVICE_LIST',
      parentScreen,
    });
  }, [parentScreen]);
  useOnTopBackHandler();

  const results = showLoader ? (
    <Loader />
  ) : (
    <SearchResults
      stores={stores}
      avatarName="merchant.name"
      renderLines={renderLines}
      emptyText={hasSearched ? NO_MERCHANT.NO_SEARCH_MERCHANT : NO_MERCHANT.EMPTY_SERVICE_SEARCH}
      onOpen={(store) => provider.open(store, parentScreen)}
    />
  );
  return (
    <Page>
      <SearchBar
        placeholder="Type Mobile Number"
        keyboardType="numeric"
        {...filteredEntry(/\D/g, {
          value: text,
          maxLength: AppConstants.PHONE_NUMBER_MAX_LENGTH,
          onChangeText: setText,
        })}
        onSubmitEditing={({ nativeEvent }) => void provider.submit(nativeEvent.text)}
        onCross={() => provider.close()}
        crossLabel="Close"
      />
      {showSearchError ? <SearchError role="alert">{AppConstants.PHONE_SEARCH_ERROR}</SearchError> : results}
    </Page>
  );
};
