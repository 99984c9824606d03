/*
 * Loads and pages the devices of one asset type, together with the stats over the types. The stats
 * and the first page start on mounting, and later pages on request; all of them write into the
 * framework's maps, from which readAssetListState builds what the view draws. The total is shared:
 * a page's answer sets it, a change of type clears it, and handleLoadMore stops at it.
 */
import type { UnknownRecord } from '../../../../utils/object';
import { readList, readNumber, readRecord } from '../../../../utils/read';
import { readAssetTypeCounts } from '../../common/AssetTypeCount';
import { readApiStatus } from '../../framework/ApiAction';
import { ActionTriggers, API_PAGINATION_TYPE } from '../../framework/frameworkEnums';
import type { UpdateRule } from '../../framework/frameworkTypes';
import {
  ASSET_COUNT_URL,
  ASSIGNED_ASSET_URL,
  ASSIGNED_SELECTED_ASSET_URL,
  getAction,
} from '../../framework/inventoryUrls';
import { updateOperation } from '../../framework/Operation';
import type { QuenboAction } from '../../framework/QuenboAction';
import type { QuenboUI } from '../../framework/QuenboUI';
import { UpdateStateAction } from '../../framework/UpdateStateAction';
import { InventoryConstants } from '../../InventoryConstants';

const API_STATUS_KEYS = {
  ASSET_LIST_STATS: 'assetsListStats',
  ASSETS_LIST: 'assetsList',
  ASSET_LIST_TOTAL_COUNT: 'assetsListTotalElements',
};

/**
 * The paths start at the state's root, hence the readers below wrap their map as { data } before
 * following them.
 */
const LIST = `data.${API_STATUS_KEYS.ASSETS_LIST}`;
const TOTAL = `data.${API_STATUS_KEYS.ASSET_LIST_TOTAL_COUNT}`;
const STATE_COUNTS = 'data.assetStatusToCountMap';

/**
 * First and later pages share one status key and one list path, so a single loading flag covers
 * both and their rows end up in the same list.
 */
const pageAction = (endpoint: string) =>
  getAction(endpoint, API_STATUS_KEYS.ASSETS_LIST).paginated({
    statePath: LIST,
    resDataPath: 'data.data.assetDetailList',
    paginationType: API_PAGINATION_TYPE.OFF_SET,
    pageSize: { val: InventoryConstants.PAGE_SIZE, keyInQueryParam: InventoryConstants.SIZE },
    offSet: { val: InventoryConstants.FIRST_OFFSET, keyInQueryParam: InventoryConstants.OFFSET },
  });

/** What the asset list draws, out of the framework's maps. */
export const readAssetListState = (data: UnknownRecord, apiStatus: UnknownRecord) => ({
  stats: readApiStatus(apiStatus, API_STATUS_KEYS.ASSET_LIST_STATS),
  page: readApiStatus(apiStatus, API_STATUS_KEYS.ASSETS_LIST),
  types: readAssetTypeCounts(data, 'assetsStatList.assetInfoDTOS'),
  devices: readList({ data }, LIST),
  total: readNumber({ data }, TOTAL),
  stateCounts: readRecord({ data }, STATE_COUNTS),
});

export type AssetListState = ReturnType<typeof readAssetListState>;

/** The actions of one open asset list. */
export class InventoryListActions {
  /** The stats know no type: their total must not replace the one of the type's first page. */
  private readonly whileTotalIsUnset: UpdateRule = {
    ruleString: `{{state.${TOTAL}}}`,
    // This has to remain a method: an arrow function would bind `this` to the surrounding class
    // instance, which has no processedRuleString.
    eval() {
      return this.processedRuleString === undefined;
    },
  };

  /**
   * Fields are initialised in order, so whileTotalIsUnset must stay above this one. If the page
   * has set 25 before the stats arrive, the total remains 25.
   */
  readonly getAssetStatList = getAction(ASSET_COUNT_URL, API_STATUS_KEYS.ASSET_LIST_STATS)
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .onSuccess({
      dataPath: 'data.data',
      operations: [
        updateOperation('data.assetsStatList', '{{args}}'),
        updateOperation(TOTAL, '{{args.totalElements}}').condition(this.whileTotalIsUnset),
      ],
    });

  /** The first page of a type, which also brings its counts. */
  readonly getSelectAssetList = pageAction(ASSIGNED_SELECTED_ASSET_URL)
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .onSuccess({
      dataPath: 'data.data',
      operations: [
        updateOperation(STATE_COUNTS, '{{args.assetStatusToCountMap}}'),
        updateOperation(TOTAL, '{{args.totalElements}}'),
      ],
    });

  /**
   * It has no mount trigger, as handleLoadMore alone starts it.
   */
  private readonly getAssetList = pageAction(ASSIGNED_ASSET_URL);
  private readonly resetAssetsList = new UpdateStateAction().statePath(LIST);
  private readonly resetAssetStatusCounts = new UpdateStateAction().statePath(STATE_COUNTS);
  private readonly resetAssetTotalCounts = new UpdateStateAction().statePath(TOTAL);

  constructor(
    private readonly ui: Pick<QuenboUI, 'operationHandler'> & { addAction(action: QuenboAction): unknown },
  ) {
    // Each action is registered with the view here, before any method of this class executes one.
    for (const action of [
      this.getAssetList,
      this.getSelectAssetList,
      this.resetAssetsList,
      this.resetAssetStatusCounts,
      this.resetAssetTotalCounts,
      this.getAssetStatList,
    ]) {
      ui.addAction(action);
    }
  }

  /** Refused while anything loads, so that no page of the earlier type joins the new list. */
  changeType(assetType: string): boolean {
    const { stats, page } = this.now();
    if (stats.isLoading || page.isLoading) return false;

    // The resets come before the request: with the list empty, handleLoadMore returns early until
    // the new type's first page has brought rows.
    this.resetAssetTotalCounts.execute(0);
    this.resetAssetsList.execute([]);
    this.resetAssetStatusCounts.execute({});
    void this.getSelectAssetList.execute({ assetType });
    return true;
  }

  async handleLoadMore(assetType: string): Promise<void> {
    const { page, devices, total } = this.now();
    // With pages of 10 and a total of 25, calls at 10 and 20 devices load more, and a call at 25
    // does nothing.
    if (page.isLoading || devices.length === 0 || devices.length >= total) return;
    await this.getAssetList.execute({ assetType });
    // An empty page ends the list, whatever the total: a short list reports its end after every loader.
    const after = this.now();
    // If 10 devices are still 10 after the answer, the total drops from 25 to 10 and the next call
    // returns early. A failed page leaves the total alone, so that scrolling can ask again.
    if (!after.page.isError && after.devices.length === devices.length) {
      this.resetAssetTotalCounts.execute(devices.length);
    }
  }

  /** Not what was last drawn: two scroll events may come before the next drawing. */
  private now(): AssetListState {
    // Without an operation handler both maps count as empty, which reads as a list with no
    // devices.
    const maps = this.ui.operationHandler?.state.value;
    return readAssetListState(maps?.data ?? {}, maps?.apiMetaData ?? {});
  }
}
