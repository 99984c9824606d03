import { HttpRequestType } from '../net/enumerations';
import type { NetworkResponse } from '../net/NetworkResponse';
import { restClientFramework } from '../net/restClientFramework';

/** A request to the forms service in the agent's name. Failures reject with the response. */
export const postToForms = (subUrl: string, body: object): Promise<NetworkResponse> =>
  restClientFramework
    .networkRequestBuilder()
    .subUrl(subUrl)
    .method(HttpRequestType.POST)
    .bodyJSON(body)
    .tokenRequired(true)
    .build()
    .async();
