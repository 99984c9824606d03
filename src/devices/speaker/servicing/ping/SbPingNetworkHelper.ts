/*
 * Builds the requests of the ping test, each of which needs a value from the one before: the
 * scanned code gives a device id, the device id a workflow id, and the workflow id the outcome.
 */
import { uuidV4 } from '../../../../host/uuid';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { MAIL_BOX_TIMEOUT } from '../../../shared/constants/deviceFlowConstants';
import { devicePath, longPoll } from '../../../shared/deviceRequests';
import { DEVICE_TYPE } from '../../shared/constants/SbFlowConstants';

const TROUBLESHOOT = 'apis/meridel/v2/device/troubleshoot';

/** The requests about a speaker that stands in no store. */
export const SbPingNetworkHelper = {
  fetchUnMappedDeviceDetails: (body: { qrValue: string; qrType: string }) =>
    NetworkApiService.post(`${devicePath('v1', DEVICE_TYPE.dazezadi)}/qr/device/meta/fetch`, body),

  // The requesterId is new on each call, so a repeated test of the same device differs from the
  // first.
  fetchPingTestWorkflow: (deviceId: string) =>
    NetworkApiService.post(
      TROUBLESHOOT + apiPath`/${DEVICE_TYPE.dazezadi}/ping/${deviceId}`,
      {},
      { requesterChannel: 'ZUB', requesterId: uuidV4() },
    ),

  // Uses the same limit as the countdown on the status screen; keep the two equal.
  fetchPingTestStatus: (workflowId: string) =>
    longPoll(TROUBLESHOOT + apiPath`/ping/${workflowId}/poll/init`, {}, Number(MAIL_BOX_TIMEOUT)),
};

export const SbPingDataSource = SbPingNetworkHelper;
