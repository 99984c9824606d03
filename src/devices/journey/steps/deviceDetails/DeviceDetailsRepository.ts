import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';

export const DeviceMetaDataType = Object.freeze({ MERIDEL_BASED: 'MERIDEL_BASED' });

export const DeviceDetailsRepository = {
  fetchPlanDetails: (merchantId: string, subscriptionId: string) =>
    NetworkApiService.get(
      apiPath`apis/ombrile/v1/subscription/pricingDetails/${merchantId}/${subscriptionId}`,
    ),

  fetchDeviceDetails: (serviceType: string, body: { type: string; flowId: string }) =>
    NetworkApiService.post(apiPath`apis/meridel/v1/service/${serviceType}/metadata`, body),
};
