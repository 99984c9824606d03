/*
 * Lists merchants whose onboarding is unfinished, page by page, and resumes one when its row is
 * pressed. The pager decides which page to ask for and tracks loading and failure, while the rows
 * and their total travel through the store, from which the component reads them back. The
 * signed-in agent's list and another agent's list have separate actions and separate places in the
 * store, and `agentId` chooses between them throughout. It also decides when loading starts: once
 * on mounting for the agent's own list, on each return into view for another's.
 */
import type { ComponentType } from 'react';
import { useLayoutEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { MerchantIDCell } from '../../../components/layout/MerchantIDCell';
import { EmptyState } from '../../../components/lists/EmptyState';
import { GenericList } from '../../../components/lists/GenericList';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { useEndReached } from '../../../components/lists/useEndReached';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { useIsOnTop } from '../../../navigation/useIsOnTop';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { successWith } from '../../../session/framedRequest';
import type { AppDispatch, AppThunk } from '../../../store/AppStore';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { Button } from '../../../uikit/buttons/Button';
import { FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { getFormattedDate } from '../../../utils/date';
import { ownEntry } from '../../../utils/object';
import { Pager } from '../../../utils/Pager';
import { readList, readNumber, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { resumeMerchant } from './actions/currentMerchantSetters';
import {
  clearAgentPendingMerchantList,
  clearPendingMerchantList,
  getAgentPendingMerchantList,
  getPendingMerchantList,
} from './actions/merchantListActions';

/**
 * A list of 31 merchants comes in pages of 15, 15 and 1.
 */
const PAGE_SIZE = 15;

/** The rows go to the store; the pager keeps the order of the requests. */
const pendingPager = (life: ScreenLife, dispatch: AppDispatch, agentId?: string) =>
  new Pager<unknown>({
    life,
    pageSize: PAGE_SIZE,
    fetchPage: async ({ pageNo, pageSize, isWanted }) => {
      const query = { allowTerminalStage: false, pageNo, pageSize };
      // Pages count from 1, and the first one starts the list over: the old rows go before the
      // request is sent, so a refresh doesn't mix them with new ones. Later pages leave the rows
      // in place.
      if (pageNo === 1) dispatch(agentId ? clearAgentPendingMerchantList() : clearPendingMerchantList());
      // The action puts the rows into the store itself, so it is given isWanted to find out
      // whether the answer is still called for.
      const result = await dispatch(
        agentId
          ? getAgentPendingMerchantList({ ...query, agentId }, undefined, isWanted)
          : getPendingMerchantList(query, undefined, isWanted),
      );
      // An answer that arrived may still be a refusal, so the body is tested too. A failed page
      // hands the pager an error text in place of items and total.
      return result && successWith('data')(result.data)
        ? { items: readList(result.data, 'data.response'), total: readNumber(result.data, 'data.total') }
        : { error: getErrorMsg(result) };
    },
  });

const resume =
  (row: unknown): AppThunk =>
  (dispatch) => {
    // This stage is already being processed, so the press only shows a message and leaves the
    // current merchant as it was.
    if (readText(row, 'onboardingStage') === AppConstants.READY_TO_SUBMIT) {
      showLongToast(AppConstants.REQUEST_IN_PROCESS);
      return;
    }
    // The merchant becomes the current one before the screen opens, because the review cards read
    // the current merchant from the store and not from route parameters.
    dispatch(resumeMerchant(readText(row, 'merchantId')));
    NavigationHelper.push(ROUTERS.ReviewDetails);
  };

const Total = styled(Body.M().Bold)`
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Card = styled(DebouncedTouchable)`
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const Name = styled(Body.L().Bold)`
  flex: 1;
`;

const Stage = styled(Body.XS().Bold)`
  max-width: 50%;
  margin-left: ${Spacing.S8}px;
  color: ${Color.Tag.alert};
  text-align: right;
`;

const Note = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

export interface PendingRowProps {
  row: unknown;
  /**
   * For a custom Row that needs its position; the default row ignores it.
   */
  index: number;
  onPress: () => void;
}

const PendingRow = ({ row, onPress }: PendingRowProps) => {
  // The time may come as a number or as text. A zero or absent number falls through to the text,
  // and when that is empty too, the note is left out.
  const updatedAt = readNumber(row, 'updatedAt') || readText(row, 'updatedAt');
  return (
    <Card accessibilityRole="link" onPress={onPress}>
      <FlexRowAlignCenter>
        <Name numberOfLines={1}>{readText(row, 'name')}</Name>
        <Stage>{ownEntry(AppConstants.ONBOARDING_STAGES, readText(row, 'onboardingStage'))}</Stage>
      </FlexRowAlignCenter>
      <FlexRow>
        <MerchantIDCell item={row} />
      </FlexRow>
      {updatedAt ? <Note>{`Last update: ${getFormattedDate(updatedAt, 'MMM D, YYYY h:mm A')}`}</Note> : null}
    </Card>
  );
};

/** On its own: the rows needn't be drawn again when a screen opens above them or closes. */
const LoadInView = ({ pager }: { pager: { load: () => unknown } }) => {
  const isInView = useIsOnTop();
  useLayoutEffect(() => {
    // Runs on mounting in view and again at each return, for instance after a resumed merchant's
    // screen has closed. Going out of view changes isInView as well, but loads nothing.
    if (isInView) void pager.load();
  }, [pager, isInView]);
  return null;
};

interface PendingMerchantListProps {
  /** Another agent's list is read anew whenever it comes into view. */
  agentId?: string;
  Row?: ComponentType<PendingRowProps>;
}

/** The unfinished merchants of the signed-in agent or, for a manager, of `agentId`. A row resumes its onboarding. */
export const PendingMerchantList = ({ agentId, Row = PendingRow }: PendingMerchantListProps) => {
  const dispatch = useAppDispatch();
  const pager = useDataProvider((life) => pendingPager(life, dispatch, agentId));
  const { loading, failure } = useObservable(pager.state);
  const lists = useAppSelector((state) => state.merchantList);
  // Rows and total are chosen by the same test, so that the count above the list always belongs to
  // the rows below it.
  const rows = agentId ? lists.agentPendingMerchantList : lists.pendingMerchantList;
  const total = agentId ? lists.totalAgentPendingMerchant : lists.totalPendingMerchant;
  const paging = useEndReached(pager.loadMore, rows);
  const reload = () => void pager.load();
  useLayoutEffect(() => {
    // With an agentId the first load is left to LoadInView; loading here too would ask for page 1
    // twice.
    if (!agentId) void pager.load();
  }, [pager, agentId]);

  // The list is drawn even without rows while a load runs, so that its loader has a place. The
  // empty page appears only when loading has ended with no rows: after a failure it offers a retry
  // in place of the "no merchants" text. A failure that leaves rows in the store keeps showing
  // them.
  return (
    <>
      {agentId ? <LoadInView pager={pager} /> : null}
      <Total>{`${total} merchants`}</Total>
      {rows.length > 0 || loading ? (
        <GenericList
          // A list reports its end once for each height, and a few rows leave it as high as none.
          key={rows.length > 0 ? 'rows' : 'empty'}
          data={rows}
          renderItem={({ item, index }) => (
            <Row row={item} index={index} onPress={() => dispatch(resume(item))} />
          )}
          onPullToRefresh={reload}
          showRefreshLoader={loading === 'first'}
          enablePagination
          {...paging}
          showPaginationLoader={loading === 'more'}
        />
      ) : (
        <KefScrollView onRefresh={reload}>
          <EmptyState
            url={AppConstants.IMAGE_URL.NO_MERCHANT}
            text={failure ? '' : AppConstants.NO_MERCHANTS_AVAILABLE}
          >
            {failure ? <Button type="primary" text={AppConstants.RETRY_AGAIN} onPress={reload} /> : null}
          </EmptyState>
        </KefScrollView>
      )}
    </>
  );
};
