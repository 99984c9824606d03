/*
 * Controls the merchant list: it loads the filter options, builds the query and feeds a pager with
 * the sector's stores. The order matters, because the default filter is picked out of the options,
 * so the first page waits for them. The selection lives in the app store and is read afresh for
 * each new list, which is why changes are dispatched before `refresh` runs. Leaving the screen
 * clears it again.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import type { FilterGroup, FilterSelection } from '../../../components/filter/filterTypes';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import type { AppDispatch } from '../../../store/AppStore';
import { openSearchModal } from '../../../store/ModalActions';
import { isNullOrEmptyObject, isRecord } from '../../../utils/object';
import { Pager } from '../../../utils/Pager';
import { readFlag, readList, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { updateEditFlowType } from '../../onboarding/shared/actions/currentMerchantSetters';
import {
  clearSelectedFilters,
  getFilterOptions,
  getSectorMerchantList,
  loadSelectedFilters,
} from './listingActions';

const PAGE_SIZE = 10;
const LAST_SERVICE_AT = 'lastServiceAt';

/**
 * Turns the raw answer into the shape the filter panel expects. Entries that aren't objects are
 * dropped, so a malformed group can't break the panel.
 */
export const readFilterGroups = (groups: readonly unknown[]): FilterGroup[] =>
  groups.filter(isRecord).map((group) => ({
    key: readText(group, 'key'),
    displayText: readText(group, 'displayText'),
    multipleSelect: readFlag(group, 'multipleSelect'),
    options: readList(group, 'options').map((option) => ({
      key: readShown(option, 'key'),
      displayText: readText(option, 'displayText'),
      colourCode: readText(option, 'colourCode'),
    })),
  }));

/** Without a choice the list shows the stores that are due for service. */
const defaultSelection = (groups: readonly FilterGroup[]): FilterSelection => {
  // The option is found by its display text, but its key is what gets sent. If the group or the
  // option is missing, the selection stays empty and the query falls back to `now`.
  const due = groups
    .find(({ key }) => key === LAST_SERVICE_AT)
    ?.options?.find(({ displayText }) => displayText === 'Due');
  return due ? { [LAST_SERVICE_AT]: due.key } : {};
};

export class MerchantListingProvider {
  readonly state = new ViewState({ isLoadingOptions: true, optionsError: '', showFilters: false });
  readonly pager: Pager<unknown, object>;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
  ) {
    this.pager = new Pager({
      life,
      pageSize: PAGE_SIZE,
      fetchPage: (page, query) => dispatch(getSectorMerchantList(query, page)),
      onFailure: ({ message, isFirstPage }) => {
        // A failed first page shows its message in the empty list. With rows on the screen that
        // place isn't visible, so a toast tells of it.
        if (!isFirstPage) showLongToast(message);
      },
    });
  }

  start(): void {
    void this.loadOptions();
    this.dispatch(updateEditFlowType(false));
    postBulkEvent(AnalyticsEvents.SERVICE_MERCHANT_LIST_SCREEN);
  }

  /** Starts the list over, with the filters and the position as they are now. */
  readonly refresh = (): void => {
    // A retry after failed options must begin with them; `loadOptions` comes back here when they
    // have arrived.
    if (this.state.value.optionsError) void this.loadOptions();
    else void this.pager.load(this.query());
  };

  readonly applyFilters = (selection: FilterSelection): void => {
    postBulkEvent(AnalyticsEvents.SERVICE_MERCHANT_SELECTED_FILTERS);
    this.dispatch(loadSelectedFilters(selection));
    this.refresh();
  };

  readonly openSearch = (): void => {
    postBulkEvent(AnalyticsEvents.MERCHANT_SEARCH_SELECTED);
    this.dispatch(openSearchModal());
    NavigationHelper.push(ROUTERS.MerchantsServiceSearch, { parentScreen: ROUTERS.MerchantListing });
  };

  readonly goBack = (): void => {
    this.dispatch(clearSelectedFilters());
    wayOut(this.life, ROUTERS.SectorDetail);
  };

  private async loadOptions(): Promise<void> {
    const isNewest = this.life.newest();
    this.state.update({ isLoadingOptions: true });
    const optionsError = (await this.dispatch(getFilterOptions(isNewest))) ?? '';
    if (!isNewest()) return;
    // The error has to be cleared before `refresh` is called, which would otherwise load the
    // options again instead of the stores.
    this.state.update({ isLoadingOptions: false, optionsError });
    if (!optionsError) this.refresh();
  }

  private query(): object {
    // Dispatching a thunk is the way to the current state here, as the provider holds only
    // `dispatch`.
    const { filter, location, sectorDetail } = this.dispatch((_dispatch, getState) => getState());
    let selection = filter.selectedFilters;
    if (isNullOrEmptyObject(selection)) {
      const preset = defaultSelection(readFilterGroups(filter.filterOptions));
      // The preset is stored too, so that the filter panel shows the choice the list was loaded
      // with.
      this.dispatch(loadSelectedFilters(preset));
      selection = preset;
    }
    // A latitude and longitude of 0 mean that no position is known, and no location is sent. One
    // value other than 0 is enough to send both.
    const { lat: latitude = 0, long: longitude = 0 } = location;
    return {
      ...selection,
      [LAST_SERVICE_AT]: String(selection[LAST_SERVICE_AT] ?? '') || 'now',
      sectorId: sectorDetail.selectedSectorId,
      location:
        latitude || longitude ? { pointLocation: { currentLocation: { latitude, longitude } } } : undefined,
    };
  }
}
