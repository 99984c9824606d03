import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { longPoll } from '../../../shared/deviceRequests';
import { ClientType } from '../../shared/DevicesJourneyEnums';

const MERIDEL = 'apis/meridel/v1';

interface LoginWait {
  serviceType: string;
  serviceId: string;
  /** Milliseconds. */
  mailBoxTimeout: number;
}

export const LoginInitRespitory = {
  deviceLoginInit: ({ serviceType, serviceId, mailBoxTimeout }: LoginWait) =>
    longPoll(apiPath`${MERIDEL}/service/${serviceType}/${serviceId}/login/init`, {}, mailBoxTimeout),

  serviceConfirm: (parentWorkFlowId: string, body: object) =>
    NetworkApiService.post(
      apiPath`${MERIDEL}/device/pre_fulfillment/${ClientType.ZUB}/${parentWorkFlowId}/confirm`,
      body,
    ),

  checkOrderStatus: (parentWorkFlowId: string, serviceType: string) =>
    NetworkApiService.get(apiPath`${MERIDEL}/service/${serviceType}/status/${parentWorkFlowId}`),
};
