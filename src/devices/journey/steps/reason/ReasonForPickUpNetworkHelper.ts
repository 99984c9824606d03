import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { ServiceType } from '../../../shared/constants/deviceFlowConstants';

export const ReasonForPickUpNetworkHelper = {
  getReasonsForReversePickup: (serviceType: string, deviceType: string) =>
    NetworkApiService.get(
      serviceType === ServiceType.REVERSE_PICKUP
        ? apiPath`apis/meridel/v1/reverse_pickup/${deviceType}/reasons`
        : apiPath`apis/meridel/v1/service/${serviceType}/${deviceType}/reasons`,
    ),
};

export const ReasonForPickupDataSource = ReasonForPickUpNetworkHelper;
