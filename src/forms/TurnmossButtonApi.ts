import { HttpRequestType } from '../net/HttpRequestType';
import type { NetworkResponse } from '../net/NetworkResponse';
import { restClientFramework } from '../net/restClientFramework';
import { ServicePrefixes } from '../net/ServicePrefixes';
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

const post = (subUrl: string, body: FormRequest): Promise<NetworkResponse> =>
  restClientFramework
    .networkRequestBuilder()
    .subUrl(subUrl)
    .method(HttpRequestType.POST)
    .bodyJSON(body)
    .tokenRequired(true)
    .build()
    .async();

/** Asks for a form's page. The two generations of the service answer alike; failures reject. */
export const TurnmossButtonApi = {
  getTurnmossUrlAndData: (body: FormRequest): Promise<NetworkResponse> =>
    post(`${ServicePrefixes.HOLVERN}/v2/formConfigAndFeedback`, body),

  getTurnmossUrl: (body: FormRequest): Promise<NetworkResponse> =>
    post(`${ServicePrefixes.HOLVERN}/v1/forms`, body),
};
