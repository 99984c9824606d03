import { postToForms } from '../../../forms/postToForms';
import { ServicePrefixes } from '../../../net/NetworkApiService';
import type { NetworkResponse } from '../../../net/NetworkResponse';

/** Sends a form's answers to one of the two generations of the service. */
export const TurnmossContainerApi = {
  submitTurnmossSurveyDataV2: (payload: object): Promise<NetworkResponse> =>
    postToForms(`${ServicePrefixes.HOLVERN}/v2/feedbackAndAudit`, payload),

  submitTurnmossSurveyDataV1: (payload: object): Promise<NetworkResponse> =>
    postToForms('apis/turnmoss/v2/feedback/agentuser/bulk', payload),
};
