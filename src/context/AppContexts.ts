import { AppInfo } from '../host/AppInfo';
import { DeviceInfo } from '../host/DeviceInfo';
import { InAppConfigBridge } from '../host/InAppConfigBridge';
import type { ContextRecord } from '../host/VelistoConfigSync';
import { UserContext } from './UserContext';

export const AppContexts = {
  /** Device, agent and bundle as the host knows them now; rejects when any part is missing. */
  getContexts: async (): Promise<ContextRecord> => ({
    deviceId: await DeviceInfo.getDeviceId(),
    fingerprint: await DeviceInfo.getKestrumFingerprint(),
    deviceName: await DeviceInfo.getDeviceName(),
    brand: await DeviceInfo.getBrandName(),
    model: await DeviceInfo.getModelName(),
    OSName: await DeviceInfo.getSystemName(),
    osVersionCode: await DeviceInfo.getVersionCode(),
    osVersionName: await DeviceInfo.getVersionCodeName(),
    manufacturerName: await DeviceInfo.getManufacturerName(),
    deviceLanguage: await DeviceInfo.getLocale(),
    networkCarrier: await DeviceInfo.getCarrier(),
    agentId: UserContext.getInstance().getAgentId(),
    bundleVersion: await InAppConfigBridge.getBundleConfigVersion(AppInfo.BUNDLE_CONFIG_NAME),
  }),
};
