import { ServicePrefixes } from '../net/NetworkApiService';
import type { NetworkResponse } from '../net/NetworkResponse';
import { postToForms } from './postToForms';
import type { FormPosition } from './showSurveyFormForMeta';

export interface FormMerchant {
  merchantId?: string;
  storeId?: string;
}

export interface FormRequest {
  formType: string;
  merchant?: FormMerchant;
  /** The device's risk context as JSON text; the older service reads the position from it. */
  clientContext?: string;
  agentLocation?: FormPosition;
}

/** Asks for a form's page. The two generations of the service answer alike; failures reject. */
export const TurnmossButtonApi = {
  getTurnmossUrlAndData: (body: FormRequest): Promise<NetworkResponse> =>
    postToForms(`${ServicePrefixes.HOLVERN}/v2/formConfigAndFeedback`, body),

  getTurnmossUrl: (body: FormRequest): Promise<NetworkResponse> =>
    postToForms(`${ServicePrefixes.HOLVERN}/v1/forms`, body),
};
