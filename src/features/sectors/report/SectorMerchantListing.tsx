/*
 * Lists the merchants of the sector report in a sliding sheet and picks a row type and a press
 * action for each. Rows and total come from the `sectorReport` store slice, while the provider's
 * pager loads further pages and tells whether the first or a later one is under way. Pressing a
 * service merchant opens its store; pressing a competitor may start a survey.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { Seperator, SeperatorContainer } from '../../../components/layout/cardStyles';
import { EmptyState } from '../../../components/lists/EmptyState';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { SliderWrapper } from '../../../uikit/slider/Slider';
import { H14GreyText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { updateEditFlowType } from '../../onboarding/shared/actions/currentMerchantSetters';
import { openListedStore } from '../shared/merchantRow/merchantItem';
import { ServiceMerchantRow } from '../shared/merchantRow/ServiceMerchantRow';
import { useScrollBackToRow } from '../shared/merchantRow/useScrollBackToRow';
import { CompetitorRow } from './CompetitorRow';
import { CompetitorSurvey } from './CompetitorSurvey';
import { isCompetitor, merchantListKeyExtractor } from './reportItems';
import type { SectorReportProvider } from './SectorReportProvider';

const Count = styled(H16PrimaryBoldText)`
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;

const EmptyReport = () => {
  const texts = AppConstants.NO_SERVICE_MERCHANT;
  return (
    <EmptyState url={AppConstants.IMAGE_URL.NO_SERVICE_MERCHANT}>
      <H16PrimaryBoldText>{texts.NO_SERVICE_MERCHANT_HEADER}</H16PrimaryBoldText>
      <H16PrimaryBoldText>{texts.NO_SERVICE_MERCHANT_HEADER1}</H16PrimaryBoldText>
      <H14GreyText>{texts.NO_SERVICE_MERCHANT_LIST}</H14GreyText>
    </EmptyState>
  );
};

/** The sheet beneath the report map: the same merchants as its markers, page by page. */
export const SectorMerchantListing = ({ provider }: { provider: SectorReportProvider }) => {
  const dispatch = useAppDispatch();
  const { merchantsList, total } = useAppSelector(({ sectorReport }) => sectorReport);
  const isRequestRunning = useIsRequestRunning();
  const { loading } = useObservable(provider.pager.state);
  // Known only after the first layout, so the sheet starts with 0 and gets the real height on a
  // later render.
  const [headerHeight, setHeaderHeight] = useState(0);
  const paging = useEndReached(provider.loadMore, merchantsList, { waitsForGesture: true });
  // Remembers the pressed row by its index and supplies list props, which have to be spread into
  // the list below for the return to that row to work.
  const selection = useScrollBackToRow<unknown>();
  const survey = useDataProvider((life) => new CompetitorSurvey(life));
  // The survey goes through `run` so that a second tap during the position request does not start
  // another; the flag shows the waiting modal meanwhile.
  const [isOpeningSurvey, run] = useOneAtATime();

  useEffect(() => {
    // Turns the edit flow off on opening, so that a value left by an earlier flow does not carry
    // over to a store opened from this list.
    dispatch(updateEditFlowType(false));
    postBulkEvent(AnalyticsEvents.SERVICE_MERCHANT_LIST_SCREEN);
  }, [dispatch]);

  const openStore = (index: number) => {
    // Remembered before the dispatch, which leads away from this screen. The index counts in
    // `merchantsList`, the same array the list draws, competitors included.
    selection.remember(index);
    dispatch(openListedStore(merchantsList, index, ROUTERS.SectorReport));
  };

  const header = (
    <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
      <SeperatorContainer>
        <Seperator />
      </SeperatorContainer>
      <Count role="heading">{`${total} Merchant(s)`}</Count>
    </View>
  );

  // The main loader needs an empty list: with 0 rows and `first` it shows, with 20 rows and `more`
  // only the pagination loader does. While the list is empty, a running request reported by the
  // store counts too, so the empty report does not appear too early. `isCompetitor` chooses the
  // row, and a competitor row gets the survey instead of the store.
  return (
    <SliderWrapper headerHeight={headerHeight} headerComponent={header}>
      <GenericList
        {...paging}
        {...selection.listProps}
        onEndReachedThreshold={0.5}
        data={merchantsList}
        keyExtractor={merchantListKeyExtractor}
        keyboardShouldPersistTaps="always"
        showLoader={merchantsList.length === 0 && (loading === 'first' || isRequestRunning)}
        enablePagination
        showPaginationLoader={loading === 'more'}
        ListEmptyComponent={EmptyReport}
        renderItem={({ item, index }) =>
          isCompetitor(item) ? (
            <CompetitorRow
              item={item}
              onSurvey={() => void run(() => survey.showUntaggedCompetitionSurvey(item))}
            />
          ) : (
            <ServiceMerchantRow item={item} onPress={() => openStore(index)} />
          )
        }
      />
      {isOpeningSurvey ? <WaitingModal header={AppConstants.UPDATING_LOCATION} /> : null}
    </SliderWrapper>
  );
};
