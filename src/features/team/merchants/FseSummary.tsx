/*
 * Shows an agent's merchants under two filter pills and, once counts have arrived, a block of
 * pending verifications. Everything the user does goes through FseSummaryProvider, whose state
 * says which filters are chosen, whether the flagged merchants replace the filtered ones, and
 * which sheet is open. Its pager supplies the rows. Pressing the check-in entry switches to the
 * flagged merchants, and applying a filter switches back.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { OutlinedCard } from '../../../components/layout/cardStyles';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { usePagedList } from '../../../components/lists/usePagedList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Loader } from '../../../uikit/status/Loader';
import {
  H12AccentBoldText,
  H12GreyText,
  H12PrimaryBoldText,
  H14GreyText,
  H14PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { isNullOrEmptyObject } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { FilterBar, FilterPill } from '../../sectors/shared/FilterPill';
import { RadioFilter } from '../shared/RadioFilter';
import type { SummaryFilter } from './FseSummaryProvider';
import { FseSummaryProvider } from './FseSummaryProvider';
import { MerchantListItem, storeKey } from './MerchantListItem';

const Block = styled(OutlinedCard)`
  margin: 0 ${Spacing.S12}px ${Spacing.S4}px;
  padding-bottom: 0;
`;

/**
 * The minimum height gives the small text and icon a larger area to press.
 */
const Entry = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S4}px;
  min-height: 44px;
`;

const ListHeading = styled(H14PrimaryBoldText)`
  padding: ${Spacing.S8}px ${Spacing.S12}px;
`;

const NoMerchants = styled(H14GreyText)`
  padding: ${Spacing.S32}px;
  text-align: center;
`;

/**
 * Keyed by the SummaryFilter names, so one openSheet value picks both the sheet from here and its
 * chosen key from the state.
 */
const SHEETS = { duration: AppConstants.DURATION_FILTER, reportType: AppConstants.FSE_REPORT_FILTER };

/**
 * Turns a chosen key into its wording. The options are searched in the order given and the first
 * match wins; ALL_DURATION_FILTER comes last, for keys that neither sheet offers. An unknown key
 * gives a blank pill instead of an error.
 */
const textOf = (chosen: string): string =>
  [
    ...SHEETS.duration.options,
    ...SHEETS.reportType.options,
    ...AppConstants.ALL_DURATION_FILTER.options,
  ].find(({ key }) => key === chosen)?.displayText ?? '';

/**
 * Counts that are missing show as 0. The caller leaves the whole block out while the stats are
 * empty, so a 0 here means that stats did arrive. Only the check-in part can be pressed; the app
 * verification count is plain text.
 */
const VerificationBlock = ({ fseStats, onFlagged }: { fseStats: UnknownRecord; onFlagged: () => void }) => (
  <Block>
    <H14PrimaryBoldText>{AppConstants.VERIFICATION_PENDING}</H14PrimaryBoldText>
    <ScrollView horizontal contentContainerStyle={{ alignItems: 'center', gap: 4 }}>
      <H12GreyText>App Verification</H12GreyText>
      <H12PrimaryBoldText>{readShown(fseStats, 'appVerification') || 0}</H12PrimaryBoldText>
      <H12GreyText>|</H12GreyText>
      <Entry onPress={onFlagged}>
        <H12AccentBoldText>{AppConstants.CHECKIN_VERIFICATION}</H12AccentBoldText>
        <H12PrimaryBoldText>{readShown(fseStats, 'physicalVerification') || 0}</H12PrimaryBoldText>
        <SvgIcon svg={IconRegistry.Flagged} width={16} height={16} />
      </Entry>
    </ScrollView>
  </Block>
);

/** An agent's merchants by status and period, or those that the check-in verification has flagged. */
export const FseSummary = ({ userInfo }: { userInfo?: UnknownRecord }) => {
  // An absent agentId becomes undefined, for which the provider requests no stats, and the
  // verification block stays away.
  const provider = useDataProvider(
    (life) => new FseSummaryProvider(life, readText(userInfo, 'agentId') || undefined),
  );
  const state = useObservable(provider.state);
  const { isFlagged, fseStats, openSheet } = state;
  // showLoader is split off so that it is not spread into GenericList. The loader is drawn as the
  // empty component instead, in the place of the rows, under the pills.
  const { showLoader, ...list } = usePagedList(provider.pager);
  const paging = useEndReached(provider.pager.loadMore, list.data, { waitsForGesture: true });

  // Kept apart from load, so that loading again does not report the screen a second time.
  useEffect(() => provider.onMount(), [provider]);
  // Reloads through the focus hook, so that stats and merchants can be refreshed when the user
  // returns, for instance from a store.
  useFocusedEffectWrapper(() => provider.load());

  // The flagged query carries neither report type nor duration, so while it is shown the pills
  // display their prompts and not a choice that has no effect on the rows. The chosen keys remain
  // in the state, and the sheet still marks them as selected.
  const pill = (filter: SummaryFilter, prompt: string) => (
    <FilterPill
      text={isFlagged ? prompt : textOf(state[filter])}
      onPress={() => provider.state.update({ openSheet: filter })}
    />
  );

  // showFlagged is passed on without a wrapper, which works because it is an arrow function bound
  // to the provider; openStore and applyFilter are ordinary methods and must be called on it.
  // Closing the sheet only clears openSheet, whereas submitting goes through applyFilter, which
  // closes it as well and loads the merchants.
  return (
    <Page>
      <GenericList
        {...list}
        {...paging}
        keyExtractor={storeKey}
        ListHeaderComponent={
          <View>
            <FilterBar>
              {pill('reportType', AppConstants.SELECT_REPORT_TYPE)}
              {pill('duration', AppConstants.SELECT_DURATION_TYPE)}
            </FilterBar>
            {isNullOrEmptyObject(fseStats) ? null : (
              <VerificationBlock fseStats={fseStats} onFlagged={provider.showFlagged} />
            )}
            {isFlagged ? <ListHeading role="heading">{AppConstants.CHECKIN_VERIFICATION}</ListHeading> : null}
          </View>
        }
        ListEmptyComponent={
          showLoader ? <Loader /> : <NoMerchants>{AppConstants.NO_MERCHANTS_AVAILABLE}</NoMerchants>
        }
        renderItem={({ item, index }) => (
          <MerchantListItem item={item} ShowVerificationStatus onPress={() => provider.openStore(index)} />
        )}
      />
      {openSheet ? (
        <RadioFilter
          filterTitle={SHEETS[openSheet].title}
          filterOptions={SHEETS[openSheet].options}
          selected={state[openSheet]}
          buttonText={AppConstants.APPLY_TEXT}
          onClose={() => provider.state.update({ openSheet: undefined })}
          onSubmit={(key) => provider.applyFilter(openSheet, key)}
        />
      ) : null}
    </Page>
  );
};
