import { DeviceInfo } from '../host/DeviceInfo';
import { lazy } from '../utils/lazy';

export interface DeviceRecord {
  deviceId?: string;
  fingerprint?: string;
  deviceName?: string;
  brand?: string;
  model?: string;
  osVersionCode?: string;
  osVersionName?: string;
  manufacturerName?: string;
  deviceLanguage?: string;
  networkCarrier?: string;
  /** The host's device-context record, JSON text as the host gave it. */
  deviceContext?: string;
}

/** What is known about the phone; empty until the start-up has asked the host. */
export class DeviceContext {
  static readonly getInstance = lazy(() => new DeviceContext());

  private deviceInfo: DeviceRecord = {};
  private mobileDataType = 'unknown';

  getDeviceInfo(): DeviceRecord {
    return this.deviceInfo;
  }

  setDeviceInfo(deviceInfo: DeviceRecord): void {
    this.deviceInfo = deviceInfo;
  }

  getMobileDataType(): string {
    return this.mobileDataType;
  }

  setMobileDataType(mobileDataType: string): void {
    this.mobileDataType = mobileDataType;
  }

  /** Device-integrity flag that every analytics event carries. */
  isDeviceCompromised(): boolean {
    return DeviceInfo.isDeviceCompromised === true;
  }
}
