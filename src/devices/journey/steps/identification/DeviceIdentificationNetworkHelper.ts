import { NetworkApiService } from '../../../../net/NetworkApiService';
import { devicePath } from '../../../shared/deviceRequests';
import { SmartDeviceNetworkHelper } from '../../../shared/SmartDeviceNetworkHelper';

export const DeviceIdentificationNetworkHelper = {
  fetchDeviceDetails: (deviceTypeAlias: string, body: { qrType: string; qrValue: string }) =>
    NetworkApiService.post(`${devicePath('v1', deviceTypeAlias)}/qr/device/details/fetch`, body),

  getMerchantDetails: SmartDeviceNetworkHelper.getMerchantDetails,
};

export const DeviceIdentificationDataSource = DeviceIdentificationNetworkHelper;
