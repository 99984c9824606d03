/*
 * Fetches a store's filled form and turns the answer into summary rows held in an observable
 * state. Each call to `updateSummaryData` raises the loading flag, posts the form type and
 * merchant, and then replaces the state with the rows, or with none. Problems reach the agent as a
 * toast, not as an exception from the answer handling.
 */
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { isSuccess } from '../readFields';
import type { DynamicAttribute } from '../summary/dynamicAttributes';
import { readSummaryRows } from '../summary/dynamicAttributes';

export const FORM_READ_ERROR_MESSAGE = 'No Prefilled data available';
const DEFAULT_ERROR_MESSAGE = 'Something went wrong. Please try again later.';

const MerchantFormsApi = {
  getFilledFormData: (body: { formType: string; merchant: unknown }) =>
    NetworkApiService.post(`${ServicePrefixes.HOLVERN}/v2/flatMerchantStoreFeedback`, body),
};

export class ViewMerchantFormsDataProvider {
  readonly state = new ViewState({ isLoading: true, rows: [] as DynamicAttribute[] });

  constructor(private readonly life: ScreenLife) {}

  async updateSummaryData(formType: string, merchant: unknown): Promise<void> {
    // Taken before the request, so that an answer overtaken by a later call can't overwrite the
    // newer rows.
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true });
    const result = await MerchantFormsApi.getFilledFormData({ formType, merchant });
    if (isNewest()) this.state.set({ isLoading: false, rows: this.rowsOf(result) });
  }

  private rowsOf(result: RestResult): DynamicAttribute[] {
    const form = getObjectValue(result.data, 'data');
    // A success whose `data` isn't an object counts as an error too, since the flag below couldn't
    // be read from it.
    if (result.error || (isSuccess(result) && !isRecord(form))) {
      showShortToast(DEFAULT_ERROR_MESSAGE);
    } else if (isSuccess(result)) {
      // Without this flag the form was read properly but has nothing recorded, hence the milder
      // toast.
      if (readFlag(form, 'existingFeedbackPresent')) {
        return readSummaryRows(getObjectValue(form, 'feedbackQuestionResponses'));
      }
      showShortToast(FORM_READ_ERROR_MESSAGE);
    }
    return [];
  }
}
