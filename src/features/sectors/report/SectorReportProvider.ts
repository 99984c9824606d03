/*
 * Runs the report: it looks up a sector's outline and asks for merchants only when an outline is
 * shown and a filter is chosen. Submitting an id first empties outline and list; a usable outline
 * then sets `shownSectorId`, stores the id and loads page one. Applying a filter starts again at
 * page one for the sector shown. The pager decides which page is due, the thunks write it to the
 * store, and the view reads it there. Overtaken answers are held off by the `isNewest` and
 * `isWanted` checks.
 */
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { enableLocation } from '../../../device/locationActions';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { AppStore } from '../../../store/AppStore';
import { Pager } from '../../../utils/Pager';
import { ViewState } from '../../../utils/ViewState';
import { readMerchantPage } from '../shared/actions/sectorRequest';
import type { ReportRequest } from './sectorReportActions';
import {
  clearSectorMerchantsList,
  clearSectorVertices,
  clearSelectedSectorFilters,
  getSectorFilterOptions,
  getSectorMerchantsWithFilter,
  getSectorVertices,
  loadSectorId,
  loadSelectedSectorFilters,
} from './sectorReportActions';

/**
 * What one run of pages is for. The pager hands it back to `fetchPage`, so later pages keep the
 * sector and filter of the first, even if the field or the stored selection has changed since.
 */
interface ReportSelection extends Pick<ReportRequest, 'reportFilter' | 'filterValue'> {
  sectorId: string;
}

interface SectorReportState {
  /** What stands in the id field; it counts only once it has been submitted. */
  sectorText: string;
  showFilters: boolean;
  /**
   * True until the first outline has loaded. A later bad id does not set it back, so the filter
   * stays usable.
   */
  filterDisabled: boolean;
  /** The category of the merchants that are shown. */
  selectedReportFilter: string;
}

/** The report takes one category: the first that is chosen. */
const chosenFilter = () => {
  const [reportFilter, value] = Object.entries(AppStore.getState().sectorReport.selectedFilters)[0] ?? [];
  // `flat` treats one key and a list of keys alike: 'GOLD' and ['GOLD'] both give ['GOLD']. With
  // nothing selected the list holds only undefined, which is filtered out, so the result is
  // undefined, as it is for a category with an empty list.
  const filterValue = [value].flat().filter((key) => typeof key === 'string');
  return reportFilter && filterValue.length > 0 ? { reportFilter, filterValue } : undefined;
};

/** Loads a sector's outline and the pages of its report into the store, where map and sheet read them. */
export class SectorReportProvider {
  /**
   * The field starts with the stored id. Typing changes only this copy; the stored id follows when
   * an outline has been found.
   */
  readonly state = new ViewState<SectorReportState>({
    sectorText: AppStore.getState().sectorReport.sectorId ?? '',
    showFilters: false,
    filterDisabled: true,
    selectedReportFilter: '',
  });

  readonly pager: Pager<unknown, ReportSelection>;

  /** The sector whose outline is on the map. */
  private shownSectorId = '';

  constructor(private readonly life: ScreenLife) {
    this.pager = new Pager({
      life,
      pageSize: 20,
      // The sector id is split off for the path, and the rest joins page number and size in the
      // body. `isWanted` travels with the request, so that a page overtaken by a newer filter is
      // not stored.
      fetchPage: async ({ pageNo, pageSize, isWanted }, { sectorId, ...filter }) =>
        readMerchantPage(
          await AppStore.dispatch(
            getSectorMerchantsWithFilter(sectorId, { pageNo, pageSize, ...filter }, undefined, isWanted),
          ),
        ),
    });
  }

  /**
   * The options are loaded even without a sector, and a stored id is submitted as if it had been
   * typed. Location is requested only when both coordinates are missing or 0.
   */
  onMount(): void {
    const { lat, long } = AppStore.getState().location;
    this.loadFilterOptions();
    if (this.state.value.sectorText) this.handleSectorId();
    if (!lat && !long) void AppStore.dispatch(enableLocation());
  }

  readonly loadFilterOptions = (): void => void AppStore.dispatch(getSectorFilterOptions());

  readonly onSectorText = (text: string): void => this.state.update({ sectorText: text.toUpperCase() });

  readonly handleSectorId = (): void => {
    const sectorId = this.state.value.sectorText.trim().toUpperCase();
    // Taken before the id is checked, so that even an invalid id overtakes a look-up that is still
    // under way.
    const isNewest = this.life.newest('outline');
    // Emptied before anything is asked, so a filter applied while the look-up runs sends no
    // request for the previous sector.
    this.shownSectorId = '';
    AppStore.dispatch(clearSectorVertices());
    this.clearMerchants();
    if (!AppConstants.SECTOR_ID_REGEX.test(sectorId)) {
      showShortToast('Invalid SectorId');
      return;
    }
    this.state.update({ sectorText: sectorId });
    const onOutline = (success: boolean) => {
      if (!success) return;
      // Has to be set before `loadFirstPage`, which does nothing without it. After a failed
      // look-up it stays empty.
      this.shownSectorId = sectorId;
      AppStore.dispatch(loadSectorId(sectorId));
      this.loadFirstPage();
      this.state.update({ filterDisabled: false });
    };
    void AppStore.dispatch(getSectorVertices(sectorId, onOutline, isNewest));
  };

  /**
   * The selection must be in the store first, because `loadFirstPage` reads it from there through
   * `chosenFilter`. An empty selection leaves the list empty and sends nothing.
   */
  readonly applyFilters = (selection: FilterSelection): void => {
    AppStore.dispatch(loadSelectedSectorFilters(selection));
    this.clearMerchants();
    this.loadFirstPage();
  };

  /** The merchants stay until the next filter is applied. */
  readonly clearFilters = (): void => void AppStore.dispatch(clearSelectedSectorFilters());

  /**
   * After the filter has been cleared the old merchants are still listed, but scrolling adds no
   * more of them.
   */
  readonly loadMore = (): void => {
    if (chosenFilter()) void this.pager.loadMore();
  };

  goBack(parentScreen: unknown): void {
    // Filter and merchants are cleared on the way out, so the next visit starts without them. The
    // stored sector id is kept.
    wayOut(this.life, parentScreen || ROUTERS.ZubDashboard);
    this.clearFilters();
    this.clearMerchants();
  }

  private clearMerchants(): void {
    // Pager and stored list are emptied together; otherwise the pager could go on from a later
    // page over an empty list.
    this.pager.clear();
    AppStore.dispatch(clearSectorMerchantsList());
  }

  private loadFirstPage(): void {
    const filter = chosenFilter();
    if (!filter || !this.shownSectorId) return;
    // Changed only when pages are loaded, not when the filter is cleared, so the icons go on
    // matching the merchants that are still shown.
    this.state.update({ selectedReportFilter: filter.reportFilter });
    void this.pager.load({ sectorId: this.shownSectorId, ...filter });
  }
}
