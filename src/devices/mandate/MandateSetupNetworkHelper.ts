/*
 * Sends the three mandate requests: one creates the setup, the other two ask about it by its flow
 * id, as a long poll or as a single status call.
 */
import { apiPath } from '../../net/apiPath';
import { NetworkApiService } from '../../net/NetworkApiService';
import type { RestResult } from '../../net/types';
import { longPoll } from '../shared/deviceRequests';

/**
 * Shared by poll and status, so both address the same mandate; their bodies stay empty because the
 * path carries the id.
 */
const referencePath = (flowId: string): string => apiPath`apis/ombrile/v1/mandate/referenceId/${flowId}`;

const MandateSetupNetworkHelper = {
  initUPIMandatePayment: (body: {
    merchantId: string;
    productId: string;
    productType: string;
  }): Promise<RestResult> => NetworkApiService.post('apis/ombrile/v1/mandate/setup', body),

  verifyMandateSetupPayment: (flowId: string, timeout: number): Promise<RestResult> =>
    longPoll(`${referencePath(flowId)}/poll/init`, {}, timeout),

  checkMandateSetupStatus: (flowId: string): Promise<RestResult> =>
    NetworkApiService.post(`${referencePath(flowId)}/status`, {}),
};

export const MandateSetupDataSource = MandateSetupNetworkHelper;
