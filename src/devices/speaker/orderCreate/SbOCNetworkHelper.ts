/*
 * Holds the speaker order's requests that are sent outside the checkout package: a one-time status
 * query, a long poll, and two calls handed on to the shared device helper.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { MAIL_BOX_TIMEOUT } from '../../shared/constants/deviceFlowConstants';
import { longPoll } from '../../shared/deviceRequests';
import { SmartDeviceNetworkHelper } from '../../shared/SmartDeviceNetworkHelper';
import { SERVICE_TYPE } from '../core/SbOrderConstants';

export const SbOCNetworkHelper = {
  // The id goes into the path, so the body stays empty.
  checkoutOrderStatusPF: (fulfilmentId: string) =>
    NetworkApiService.post(apiPath`apis/cadra/v2/checkout/product/fulfilment/status/${fulfilmentId}`, {}),

  // Waits on the server by reference id, not by fulfilment id as the status query does. The
  // timeout constant is converted because a number is passed here.
  checkoutOrderStatusPolling: (referenceId: string) =>
    longPoll(
      apiPath`apis/cadra/v2/checkout/referenceId/${referenceId}/poll/init`,
      {},
      Number(MAIL_BOX_TIMEOUT),
    ),
};

/** An order's requests that don't go through the checkout package. */
export const SbOCDataSource = {
  ...SbOCNetworkHelper,
  getCatalogueOptions: (body: object) => SmartDeviceNetworkHelper.getWorkFlowCatalogueOptions(body),
  validateLanguage: (body: object) => SmartDeviceNetworkHelper.validateStep(SERVICE_TYPE.REGISTRATION, body),
};
