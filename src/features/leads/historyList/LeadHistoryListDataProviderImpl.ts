/*
 * Loads the task categories and, for one chosen category at a time, the list of actions that can
 * be opened for their history. Both live in one observable state: loading the categories goes on
 * to the first one's list, and a chip press replaces that list. The two loads have separate busy
 * flags and error texts, so a failed list leaves the chips in place. The chosen category is also
 * read when an action is opened.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { LeadManagementRepository, leadErrorMessage } from '../LeadManagementRepository';

export interface LeadHistoryListState {
  isLoading: boolean;
  categories: { categoryType: string; categoryName: string }[];
  categoryError: string;
  chosenCategory: string;
  isListLoading: boolean;
  leadList: { actionId: string; description: string }[];
  listError: string;
}

export class LeadHistoryListDataProviderImpl {
  readonly state = new ViewState<LeadHistoryListState>({
    isLoading: true,
    categories: [],
    categoryError: '',
    chosenCategory: '',
    isListLoading: false,
    leadList: [],
    listError: '',
  });

  constructor(private readonly life: ScreenLife) {}

  getTaskCategoryList(): Promise<void> {
    return this.state.oneAtATime('isLoading', async () => {
      try {
        const { data } = await LeadManagementRepository.fetchTaskCategoryList();
        const categories = readList(data, 'data.details').map((category) => ({
          categoryType: readText(category, 'categoryType'),
          categoryName: readText(category, 'categoryName'),
        }));
        this.state.update({ categories });
        // The list is not awaited, so the chips need not wait for it. No categories means no list
        // request, and chosenCategory stays empty.
        if (categories[0] && this.life.isOpen) void this.getLeadList(categories[0].categoryType);
      } catch (failure) {
        this.state.update({ categoryError: await leadErrorMessage(failure) });
      }
    });
  }

  onCategoryPress(categoryType: string): void {
    // A press on the chosen chip starts nothing, not even after its list has failed.
    if (categoryType !== this.state.value.chosenCategory) void this.getLeadList(categoryType);
  }

  navigateToLeadHistory(actionId: string, store: StoreIds): void {
    const entityDetail = { actionId, category: this.state.value.chosenCategory, ...store };
    TrackedNavigationHelper.navigate(ROUTERS.LeadHistory, { fetchEntity: true, entityDetail });
    postBulkEvent(AnalyticsEvents.LEAD_HISTORY_NAVIGATION, entityDetail);
  }

  readonly goBackHandler = (): void =>
    TrackedNavigationHelper.goNavBack({ funcName: 'goBackHandler', workFlow: ROUTERS.LeadHistoryList });

  private async getLeadList(categoryType: string): Promise<void> {
    // Taken before the request, so that an answer arriving after another chip was pressed is
    // dropped and cannot fill that chip's list.
    const isNewest = this.life.newest('leadList');
    // Emptied in the same update that moves the choice, so the old category's rows or error never
    // stand under the new chip.
    this.state.update({ chosenCategory: categoryType, isListLoading: true, leadList: [], listError: '' });
    let outcome: Partial<LeadHistoryListState>;
    try {
      const { data } = await LeadManagementRepository.fetchTaskList(categoryType);
      const leadList = readList(data, 'data').map((action) => ({
        actionId: readText(action, 'actionId'),
        description: readText(action, 'description'),
      }));
      postBulkEvent(AnalyticsEvents.ENTITY_LIST_SUCCESS, { leadListLength: leadList.length });
      outcome = { leadList };
    } catch (failure) {
      outcome = { listError: await leadErrorMessage(failure) };
    }
    if (isNewest()) this.state.update({ ...outcome, isListLoading: false });
    postBulkEvent(AnalyticsEvents.ENTITY_LIST_CATEGORY, { categoryType });
  }
}
