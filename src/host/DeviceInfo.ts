import { hostModule } from './hostModule';

interface DeviceInfoModule {
  /** True on a rooted or otherwise tampered device. */
  readonly isDeviceCompromised: boolean;
  getDeviceId(): Promise<string>;
  getKestrumFingerprint(): Promise<string>;
  getDeviceName(): Promise<string>;
  getBrandName(): Promise<string>;
  getModelName(): Promise<string>;
  getSystemName(): Promise<string>;
  getVersionCode(): Promise<string>;
  getVersionCodeName(): Promise<string>;
  getManufacturerName(): Promise<string>;
  getLocale(): Promise<string>;
  getCarrier(): Promise<string>;
  /** JSON text of `{ device: { location: { latitude, longitude } }, ... }`; 0 stands for no fix. */
  getKestrumContext(flag: boolean): Promise<string>;
}

/**
 * The toolkit has a module "DeviceInfo" of its own, which on the phone hides the host's. The host therefore
 * registers its module as "HostDeviceInfo".
 */
export const DeviceInfo = hostModule<DeviceInfoModule>(
  'DeviceInfo',
  { isDeviceCompromised: false },
  'HostDeviceInfo',
);
