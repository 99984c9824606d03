import { postBulkEvent } from '../../../../analytics/postEvent';
import { askAgent } from '../../../../device/askAgent';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { getObjectValue, isNull } from '../../../../utils/object';
import type { PageAnswer, PageRequest } from '../../../../utils/Pager';
import { Pager } from '../../../../utils/Pager';
import { readFlag, readList } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import type { AssetTypeCount } from '../../common/AssetTypeCount';
import { readAssetTypeCounts } from '../../common/AssetTypeCount';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryEvents } from '../../InventoryEvents';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { DeviceAudit } from './DeviceAudit';
import type { PendingDevice } from './PendingDevice';
import { AUDIT_FLOW, readPendingDevice } from './PendingDevice';

const { ASSET_LIST_PAGE_SIZE, AUDIT_CLOSE_BUTTON, BUTTON } = InventoryConstants;

interface AuditState {
  isLoading: boolean;
  /** Why the summary could not be loaded. */
  errorMsg?: string;
  assetList: readonly AssetTypeCount[];
  selectedType: string;
}

/** The body of a request for a page. */
interface PendingQuery {
  assetType: string;
  pageContext?: unknown;
}

export class AuditInventoryProviderImpl {
  readonly state = new ViewState<AuditState>({ isLoading: true, assetList: [], selectedType: '' });
  readonly pendingDevices: Pager<PendingDevice, PendingQuery>;
  readonly deviceAudit: DeviceAudit;
  /** The service's own pointer to the next page. */
  private pageContext: unknown;

  constructor(private readonly life: ScreenLife) {
    this.pendingDevices = new Pager({
      life,
      pageSize: ASSET_LIST_PAGE_SIZE,
      fetchPage: (request, firstPage) => this.getAuditPendingList(request, firstPage),
    });
    this.deviceAudit = new DeviceAudit(life);
  }

  readonly getAuditEligibilityAndAssetList = (): void => {
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true });

    void InventoryDataSource.getAuditEligibilityAndAssetList((body, error) => {
      if (!isNewest()) return;
      if (!readFlag(body, 'success')) {
        this.state.update({ isLoading: false, errorMsg: getErrorMsg({ data: body, error }) });
        return;
      }
      postBulkEvent(InventoryEvents.AUDIT_ELIGIBILITY_API_SUCCESS, AUDIT_FLOW);
      const assetList = readAssetTypeCounts(body, 'data.ownershipClaimSummaries');
      const [first] = assetList;
      if (first) void this.pendingDevices.load({ assetType: first.assetType });
      this.state.set({ isLoading: false, assetList, selectedType: first?.assetType ?? '' });
    });
  };

  readonly selectAssetClick = (assetType: string): void => {
    if (this.pendingDevices.state.value.loading || assetType === this.state.value.selectedType) return;
    this.state.update({ selectedType: assetType });
    void this.pendingDevices.load({ assetType, pageContext: null });
  };

  readonly goBackHandler = (): void => {
    if (this.state.value.assetList.length === 0) {
      wayOut(this.life, ROUTE_KEYS.InventoryDashboard);
      return;
    }
    askAgent({
      heading: AUDIT_CLOSE_BUTTON.HEADER,
      primaryMsg: AUDIT_CLOSE_BUTTON.TEXT,
      primaryBtnTxt: BUTTON.CANCEL,
      showSecondaryBtn: true,
      secondaryBtnTxt: BUTTON.EXIT,
      onSecondaryBtnClick: () => wayOut(this.life, ROUTE_KEYS.InventoryDashboard, { reload: true }),
    });
  };

  private getAuditPendingList({ pageNo, isWanted }: PageRequest, firstPage: PendingQuery) {
    const query = pageNo === 1 ? firstPage : { ...firstPage, pageContext: this.pageContext };

    return InventoryDataSource.getAuditPendingList(query, (body, { errorMsg }): PageAnswer<PendingDevice> => {
      if (errorMsg) return { error: errorMsg };
      const pageContext = getObjectValue(body, 'data.pageContext');
      if (isWanted()) this.pageContext = pageContext;
      const items = readList(body, 'data.assetDetails').map(readPendingDevice);
      // Asked without a pointer, the service starts over.
      const hasPointer = !isNull(pageContext) && pageContext !== '';
      return { items, hasMore: hasPointer && items.length === ASSET_LIST_PAGE_SIZE };
    });
  }
}
