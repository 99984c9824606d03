import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { LabelledSwitch } from '../../../components/inputs/LabelledSwitch';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { MerchantIDCell } from '../../../components/layout/MerchantIDCell';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getObjectValue, ownEntry } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { CardNote } from '../ListCard';
import { formatTime } from '../readFields';
import { MerchantSearchProvider } from './MerchantSearchProvider';
import { SearchResults } from './SearchResults';

const { ONBOARDING_STAGES, MO_STAGES_MAP, NO_MERCHANT } = AppConstants;

const PendingSwitch = styled(LabelledSwitch)`
  padding: 0 ${Spacing.S16}px;
  background-color: ${Color.Background.tertiaryTint};
`;

const StageTag = styled(Body.XS().Bold)<{ $isActive: boolean }>`
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  color: ${({ $isActive }) => ($isActive ? Color.Tag.success : Color.Text.placeholder)};
  background-color: ${({ $isActive }) => ($isActive ? '#eef8f2' : '#f5f5f5')};
`;

const renderLines = (store: unknown) => {
  const stage = readText(store, 'onboardingStage');
  const updatedAt = formatTime(getObjectValue(store, 'updatedAt'), 'lll');
  return (
    <>
      <MerchantIDCell item={store} />
      <StageTag $isActive={stage === MO_STAGES_MAP.ACTIVE}>
        {ownEntry<string>(ONBOARDING_STAGES, stage)}
      </StageTag>
      {updatedAt ? <CardNote>{`Last update: ${updatedAt}`}</CardNote> : null}
    </>
  );
};

interface MerchantSearchProps {
  /** Is searched at once. */
  phoneNumber?: unknown;
}

/** Finds a merchant's stores by its id or its mobile number. */
export const MerchantSearch = (params: MerchantSearchProps) => {
  const dispatch = useAppDispatch();
  const provider = useDataProvider((life) => new MerchantSearchProvider(life, dispatch));
  const { searchText, hidesPending } = useObservable(provider.state);
  const stores = useAppSelector((state) => state.merchantSearch.merchantList);
  const phoneNumber = readShown(params, 'phoneNumber');

  useEffect(() => provider.start(), [provider]);
  useEffect(() => {
    if (phoneNumber) provider.search(phoneNumber);
  }, [provider, phoneNumber]);
  useOnTopBackHandler(provider.goHome);

  return (
    <Page>
      <SearchBar
        placeholder="Type Merchant ID or Mobile Number"
        value={searchText}
        onChangeText={provider.changeText}
        onSubmitEditing={provider.submit}
        onCross={provider.onCross}
        crossLabel={searchText ? 'Clear' : 'Close'}
      />
      {searchText ? (
        <PendingSwitch
          label={CommonStrings.hide_pending_merchants}
          value={hidesPending}
          onValueChange={provider.hidePending}
        />
      ) : null}
      <SearchResults
        stores={stores}
        avatarName="storeName"
        renderLines={renderLines}
        emptyText={searchText ? NO_MERCHANT.NO_SEARCH_MERCHANT : NO_MERCHANT.EMPTY_SEARCH}
        onOpen={(store) => provider.open(store)}
      />
    </Page>
  );
};
