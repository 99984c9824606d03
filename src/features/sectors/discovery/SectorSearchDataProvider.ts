/*
 * Runs the two ways of getting sector ids and holds their state for the screen. The list way
 * fetches the accessible sectors and sets the first ticks; the typed way tests the text, picks one
 * of two server checks and reports the outcome to analytics. Both share one loading flag through
 * `oneAtATime`, and both end in the opener's callback. Answers that arrive after the screen has
 * closed are dropped before they change the list, ticks or message.
 */
import { errorToEventData, postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { getErrorMsg, toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { ViewState } from '../../../utils/ViewState';
import { PointAndTaskDataSource } from '../../tasks/shared/PointAndTaskDataSource';
import { isAccepted } from '../../tasks/shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../../tasks/shared/TaskConstants';
import { readSectorIds } from '../sectorRecords';

export type OnSectorSelect = (sectorIds: string[], sectorList: string[]) => void;

interface SectorSearchState {
  isLoading: boolean;
  /**
   * Stays empty until a fetch is accepted; the typed way never fills it.
   */
  sectorList: string[];
  /** In the order in which they were ticked. */
  selectedSectorIds: string[];
  /** Of the last check; empty when it passed. */
  errorMsg: string;
}

interface Caller {
  workflowType?: unknown;
  onSectorSelect?: OnSectorSelect;
}

/**
 * ` ab12 ` becomes `AB12`. Used for the request and again for the result, so the id handed over is
 * the one that was checked.
 */
export const getFormattedSectorId = (text: string): string => text.trim().toUpperCase();

/** Gets sector ids for another flow: ticked in the agent's own list, or typed and then checked by the server. */
export class SectorSearchDataProvider {
  readonly state: ViewState<SectorSearchState>;

  constructor(
    private readonly life: ScreenLife,
    private readonly getCaller: () => Caller,
    selectedSectorIds: string[],
  ) {
    this.state = new ViewState<SectorSearchState>({
      isLoading: false,
      sectorList: [],
      selectedSectorIds,
      errorMsg: '',
    });
  }

  readonly fetchAccessibleSectors = () =>
    this.state.oneAtATime('isLoading', async () =>
      this.onFetchSectors(await PointAndTaskDataSource.fetchAccessibleSectors()),
    );

  readonly setSelectedSectorIds = (selectedSectorIds: string[]): void =>
    this.state.update({ selectedSectorIds });

  /**
   * The callback is looked up at the moment of selection. If the opener gave none, this does
   * nothing.
   */
  readonly onSectorSelect: OnSectorSelect = (sectorIds, sectorList) => {
    const { onSectorSelect } = this.getCaller();
    if (typeof onSectorSelect === 'function') onSectorSelect(sectorIds, sectorList);
  };

  readonly onSearchSubmit = (text: string) =>
    this.state.oneAtATime('isLoading', async () => {
      // The text is tested as typed, before trimming and upper-casing. A failed test ends here,
      // without a request or an analytics event.
      if (!AppConstants.SECTOR_ID_REGEX.test(text)) {
        showErrorModal(this.life, { body: AppConstants.INVALID_SECTOR });
        return;
      }
      const sectorId = getFormattedSectorId(text);
      const workFlowType = this.getCaller().workflowType;
      postBulkEvent(AnalyticsEvents.SECTOR_SELECTION_ON_SEARCH_SUBMIT, { sectorId, workFlowType });
      // A caller that names no purpose gets the stricter check.
      const check =
        workFlowType === TaskConstants.SECTOR_SEARCH_WORKFLOW.SECTOR_VALIDATION
          ? PointAndTaskDataSource.checkValidSector
          : PointAndTaskDataSource.checkSectorAccesssiblity;
      this.onSearchResults(await check(sectorId), text);
    });

  private onFetchSectors(result: RestResult): void {
    if (!this.life.isOpen) return;
    // Without a list there is nothing to tick, so the screen is left instead of staying empty, and
    // a toast tells of the failure.
    if (!isAccepted(result)) {
      wayOut(this.life);
      toastFailure(result);
      return;
    }
    const sectorList = readSectorIds(result);
    // Ticks that exist already win over the default. With a fetched list of A and B and no ticks,
    // both get ticked; with B ticked beforehand, only B stays ticked.
    const { selectedSectorIds } = this.state.value;
    this.state.update({
      sectorList,
      selectedSectorIds: selectedSectorIds.length > 0 ? selectedSectorIds : sectorList,
    });
  }

  private onSearchResults(result: RestResult, text: string): void {
    if (!this.life.isOpen) return;
    const success = isAccepted(result);
    const workFlowType = this.getCaller().workflowType;
    const errorFields = errorToEventData(result.error);
    postBulkEvent(AnalyticsEvents.SECTOR_SELECTION_SEARCH_RESULTS, { success, workFlowType, ...errorFields });
    if (!success) {
      postBulkEvent(AnalyticsEvents.AGENT_SECTOR_SEARCH_ERROR, {
        sectorId: text,
        workFlowType,
        ...errorFields,
      });
      this.state.update({ errorMsg: getErrorMsg(result, TaskConstants.SECTOR_NOT_FOUND_ERROR) });
      return;
    }
    const sectorId = getFormattedSectorId(text);
    // Removes the message of an earlier failed check before the opener is called, so it is gone if
    // the user comes back to this screen.
    this.state.update({ errorMsg: '' });
    postBulkEvent(AnalyticsEvents.SECTOR_SELECTION_SECTOR_SELECTED_FROM_LIST, { sectorId, workFlowType });
    // The caller navigates.
    this.life.whenOnTop(() => this.onSectorSelect([sectorId], []));
  }
}
