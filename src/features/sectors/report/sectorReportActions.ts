/*
 * Builds the plain actions and the requests of the sector report, and the step that opens its
 * screen. The requests go through `reportRequest`, which adds the start and end marks and hands
 * them to the shared `sectorRequest`. On success a thunk writes to the store before it calls
 * `onDone`, so the callback can already read the new state. Requests that a newer one may overtake
 * also carry `isWanted`.
 */
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { ROUTERS } from '../../../constants/ROUTERS';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { FramedRequest, RequestAction } from '../../../session/framedRequest';
import { toastRefusal } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../store/AppStore';
import { readList, readNumber } from '../../../utils/read';
import { PointAndTaskDataSource } from '../../tasks/shared/PointAndTaskDataSource';
import type { OnDone } from '../shared/actions/sectorRequest';
import { hasMerchantPage, sectorRequest } from '../shared/actions/sectorRequest';

const { MERCHANT_ONBOARDING } = ServicePrefixes;

/**
 * Sent unchanged as the request's body. Pages count from 1, and page 1 starts a new list.
 */
export interface ReportRequest {
  pageNo: number;
  pageSize: number;
  /** The key of a filter category, and the keys chosen in it. */
  reportFilter: string;
  filterValue: readonly string[];
}

export const loadSectorFilterOptions = (filterOptions: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SECTOR_FILTER_OPTIONS,
  filterOptions,
});

/**
 * The given list stands for the whole report, not for one page, so a caller that adds a page has
 * to pass the earlier items too. `total` is undefined when it is not known.
 */
export const loadSectorMerchants = (total: number | undefined, merchantsList: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SECTOR_MERCHANTS,
  total,
  merchantsList,
});

export const loadSectorVertices = (vertices: unknown[]) => ({
  type: ACTION_TYPE.LOAD_SECTOR_VERTICES,
  vertices,
});

export const loadSectorId = (sectorId: string) => ({ type: ACTION_TYPE.LOAD_SECTOR_ID, sectorId });

export const loadSelectedSectorFilters = (selectedFilters: FilterSelection) => ({
  type: ACTION_TYPE.LOAD_SELECTED_SECTOR_FILTERS,
  selectedFilters,
});

export const clearSelectedSectorFilters = () => ({ type: ACTION_TYPE.CLEAR_SELECTED_SECTOR_FILTERS });

export const clearSectorVertices = () => ({ type: ACTION_TYPE.CLEAR_SECTOR_VERTICES });

/**
 * A clear is a load of nothing, so list and total are reset in one action and cannot drift apart.
 */
export const clearSectorMerchantsList = () => loadSectorMerchants(undefined, []);

/** The report's requests count as ended after an exception too. */
const reportRequest =
  (request: FramedRequest, onDone?: OnDone): RequestAction =>
  (dispatch) =>
    dispatch(
      sectorRequest(
        {
          marks: [ACTION_TYPE.BEGIN_AJAX_CALL, ACTION_TYPE.END_API_CALL],
          // `request` is spread after these defaults, so a single request can replace the marks or
          // this handler; one that does so has to see to the end mark itself.
          onException: () => dispatch({ type: ACTION_TYPE.END_API_CALL }),
          ...request,
        },
        onDone,
      ),
    );

export const getSectorFilterOptions =
  (onDone?: OnDone): RequestAction =>
  (dispatch) =>
    dispatch(
      reportRequest(
        {
          name: 'getSectorFilterOptions',
          send: () => NetworkApiService.get(`${MERCHANT_ONBOARDING}/v3/fos-app/sector/filter/options`),
          onSuccess: (_data, result) => {
            // The options are stored before the caller is told, and they are passed as a full
            // list, not added to earlier ones.
            dispatch(loadSectorFilterOptions(readList(result.data, 'data')));
            onDone?.(true);
          },
        },
        onDone,
      ),
    );

/** Stores a later page of the report behind the earlier ones. */
export const getSectorMerchantsWithFilter =
  (sectorId: string, body: ReportRequest, onDone?: OnDone, isWanted?: () => boolean): RequestAction =>
  (dispatch, getState) =>
    dispatch(
      reportRequest(
        {
          name: 'getSectorMerchantsWithFilter',
          isWanted,
          send: () =>
            NetworkApiService.post(
              apiPath`${MERCHANT_ONBOARDING}/v3/fos-app/sector/${sectorId}/merchants`,
              body,
            ),
          isSuccess: hasMerchantPage,
          onSuccess: (page) => {
            // Read when the answer arrives, not when the request is sent. At 20 a page, page 1
            // stores 20 items and page 2 stores 40. Pages therefore have to come one after
            // another: the same page stored twice would double its rows.
            const earlier = body.pageNo > 1 ? getState().sectorReport.merchantsList : [];
            dispatch(
              loadSectorMerchants(readNumber(page, 'total'), [...earlier, ...readList(page, 'response')]),
            );
            onDone?.(true);
          },
        },
        onDone,
      ),
    );

/** Of the sector's fence only the outer ring is kept. */
export const getSectorVertices =
  (sectorId: string, onDone?: OnDone, isWanted?: () => boolean): RequestAction =>
  (dispatch) =>
    dispatch(
      reportRequest({
        name: 'getSectorVertices',
        isWanted,
        send: () => PointAndTaskDataSource.getSectorVertices(sectorId),
        onSuccess: (sector) => {
          // In a GeoJSON polygon the first ring is the outer border and any further rings are
          // holes.
          const ring = readList(sector, 'fence.geoJson.coordinates[0]');
          // An answer without a ring counts as a failure, although the request itself succeeded:
          // nothing is stored and the caller hears false. An older outline is not removed here;
          // the provider clears it before it asks.
          if (ring.length > 0) dispatch(loadSectorVertices(ring));
          onDone?.(ring.length > 0);
        },
        // `onDone` is not handed to `reportRequest` here, so a refusal has to be passed on by this
        // handler, after its toast.
        onRefusal: (result) => {
          toastRefusal(result);
          onDone?.(false);
        },
      }),
    );

/** The report map takes the place of the screen that is open, and comes back to `parentScreen`. */
export const openSectorReport =
  (sectorId: string, parentScreen: string | undefined): AppThunk =>
  (dispatch) => {
    // The id goes first, because the provider of the new screen reads it from the store when it is
    // created.
    dispatch(loadSectorId(sectorId));
    NavigationHelper.replace(ROUTERS.SectorReport, { parentScreen });
  };
