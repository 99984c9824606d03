import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { longPoll } from '../../../shared/deviceRequests';

const STEP = 'apis/meridel/v1/step/damage_analysis';
const POLL_TIMEOUT_MS = 90000;

export const DegreeOfDamageNetworkHelper = {
  getDamageDegreePF: (workFlowId: string) =>
    NetworkApiService.get(apiPath`${STEP}/damage/params/${workFlowId}`),

  updateDamageDegree: (workFlowId: string, payload: object) =>
    longPoll(apiPath`${STEP}/flow/${workFlowId}/damage/params`, payload, POLL_TIMEOUT_MS),
};

export const DegreeOfDamageDataSource = DegreeOfDamageNetworkHelper;
