/*
 * Sends the requests of the onboarding journey: its position, the e-mail and terms steps, and the
 * start of document verification. Nothing here looks at the answers; each caller gets the result
 * as it came and has to judge success itself.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';

const PROFILE = `${ServicePrefixes.SARNET}/v1/onboarding/profile`;

export interface EmailUpdate {
  emailId: string;
  workflowType: string;
}

export interface TncConsent {
  metaRequest: { id: unknown; url: string }[];
  workflowType: string;
}

export const SelfOnboardingNetworkHelper = {
  getJourney: (workflowType: string) =>
    NetworkApiService.get(apiPath`${ServicePrefixes.SARNET}/v1/workflow/journey/${workflowType}`),
  sendEmailVerification: (body: EmailUpdate) => NetworkApiService.post(`${PROFILE}/email/update`, body),
  checkEmailVerificationStatus: (workflowType: string) =>
    NetworkApiService.get(`${PROFILE}/email/status`, { workflowType }),
  tncInit: (workflowType: string) => NetworkApiService.get(`${PROFILE}/TnC/init`, { workflowType }),
  tncSubmit: (body: TncConsent) => NetworkApiService.post(`${PROFILE}/TnC/ack`, body),
  zvInit: (workflowType: string) => NetworkApiService.get(`${PROFILE}/zv/init`, { workflowType }),
};

/**
 * A second name for the same object, so a method replaced on one is replaced on both.
 */
export const SelfOnboardingDataSource = SelfOnboardingNetworkHelper;
