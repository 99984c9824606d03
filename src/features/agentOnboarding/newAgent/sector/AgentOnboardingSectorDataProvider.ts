/*
 * Holds the sector list while it is edited and copies it into the context of the flow when the
 * screen is left by proceeding or going back. Until then, adding and removing change `state`
 * alone. The search screen receives `onSectorSelect` as a callback, through which its result
 * returns.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { openScreens, placeOf } from '../../../../navigation/openScreens';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { ViewState } from '../../../../utils/ViewState';
import { TaskConstants } from '../../../tasks/shared/TaskConstants';
import { AgentOnboardingLeadGenContext } from '../AgentOnboardingLeadGenContext';

export class AgentOnboardingSectorDataProvider {
  private readonly context = AgentOnboardingLeadGenContext.getInstance();
  /**
   * Starts from the context, so sectors saved by an earlier visit show again. `context` has to be
   * declared above, since fields are initialised in order.
   */
  readonly state = new ViewState({ sectorList: this.context.getAgentSectors() });

  constructor(private readonly life: ScreenLife) {}

  readonly onSectorSearchClick = (): void =>
    NavigationHelper.navigate(ROUTERS.SectorDicoverySearch, {
      showSectorList: false,
      workflowType: TaskConstants.SECTOR_SEARCH_WORKFLOW.SECTOR_VALIDATION,
      onSectorSelect: this.onSectorSelect,
    });

  removeSector(sectorId: string): void {
    postBulkEvent(AnalyticsEvents.AGENT_SECTOR_REMOVE, { selectedAgentSectorId: sectorId });
    this.state.update({ sectorList: this.state.value.sectorList.filter((id) => id !== sectorId) });
  }

  readonly onProceed = (): void => {
    const { sectorList } = this.state.value;
    // Saved before `eventFields()` is read from the same context and before the address screen
    // opens.
    this.context.setAgentSectors(sectorList);
    postBulkEvent(AnalyticsEvents.PROCEED_TO_ADDRESS_CAPTURE_CLICK, {
      selectedAgentSectorList: sectorList.join(','),
      ...this.context.eventFields(),
    });
    NavigationHelper.push(ROUTERS.AgentOnboardingAddress);
  };

  readonly onBack = (): void => {
    this.context.setAgentSectors(this.state.value.sectorList);
    wayOut(this.life);
  };

  /**
   * Takes the first id of the array; without one, nothing changes and the search stays open.
   */
  private readonly onSectorSelect = ([sectorId]: string[]): void => {
    if (!sectorId) return;
    postBulkEvent(AnalyticsEvents.AGENT_SECTOR_CLICK, { selectedAgentSectorId: sectorId });
    // Looks at the screen directly above this one and closes it only if it is the search, so that
    // another screen there is left alone.
    const search = openScreens()[placeOf(this.life) + 1];
    if (search?.name === ROUTERS.SectorDicoverySearch) wayOut(search);
    // The set keeps the first occurrence and the order: with A and B in the list, picking A again
    // leaves A, B.
    this.state.update({ sectorList: [...new Set([...this.state.value.sectorList, sectorId])] });
  };
}
