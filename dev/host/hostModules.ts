import type { HostState } from './HostState';
import { AnalyticsManager } from './modules/AnalyticsManager';
import { Api } from './modules/Api';
import { AppConfigModule } from './modules/AppConfigModule';
import { AppInfo } from './modules/AppInfo';
import { Biometric } from './modules/Biometric';
import { BuildInfoModule } from './modules/BuildInfoModule';
import { Crop } from './modules/Crop';
import { DeviceInfo } from './modules/DeviceInfo';
import { ExceptionLogger } from './modules/ExceptionLogger';
import { FILE_PICKER } from './modules/FILE_PICKER';
import { Geolocation } from './modules/Geolocation';
import { Hurdle } from './modules/Hurdle';
import { InApp } from './modules/InApp';
import { InAppConfigBridge } from './modules/InAppConfigBridge';
import { InboxSync } from './modules/InboxSync';
import { Intent } from './modules/Intent';
import { Interstitial } from './modules/Interstitial';
import { KycTimer } from './modules/KycTimer';
import { LocationTracking } from './modules/LocationTracking';
import { OutGoingCallListener } from './modules/OutGoingCallListener';
import { PaymentModule } from './modules/PaymentModule';
import { PermissionManager } from './modules/PermissionManager';
import { PnInbox } from './modules/PnInbox';
import { PnInboxToolbar } from './modules/PnInboxToolbar';
import { QRScanner } from './modules/QRScanner';
import { ScopedAsyncStorage } from './modules/ScopedAsyncStorage';
import { SECURITY } from './modules/SECURITY';
import { SET_TOKEN } from './modules/SET_TOKEN';
import { ServerTimeModule } from './modules/ServerTimeModule';
import { SessionUpdate } from './modules/SessionUpdate';
import { SHARED_PREFS_AUTH } from './modules/SHARED_PREFS_AUTH';
import { Task } from './modules/Task';
import { TaskReminder } from './modules/TaskReminder';
import { Trelvin } from './modules/Trelvin';
import { URL_CONFIG } from './modules/URL_CONFIG';
import { VelistoCallback } from './modules/VelistoCallback';
import { VelistoConfigSync } from './modules/VelistoConfigSync';
import { ZorvaneVerified } from './modules/ZorvaneVerified';

/**
 * A key is both the property in NativeModules and the first part of the name under which calls are
 * recorded and answers replaced: getAllSupportedUpiList is known as
 * 'PaymentModule.getAllSupportedUpiList'. Renaming a key therefore breaks every lookup by that
 * name. DeviceInfo alone is put elsewhere, as HostDeviceInfo, yet its calls are still recorded
 * under DeviceInfo. Factories without a parameter fit the type too, since a function may ignore
 * its arguments.
 */
export const hostModules: Record<string, (host: HostState) => object> = {
  AnalyticsManager,
  Api,
  AppConfigModule,
  AppInfo,
  Biometric,
  BuildInfoModule,
  Crop,
  DeviceInfo,
  ExceptionLogger,
  FILE_PICKER,
  Geolocation,
  Hurdle,
  InApp,
  InAppConfigBridge,
  InboxSync,
  Intent,
  Interstitial,
  KycTimer,
  LocationTracking,
  OutGoingCallListener,
  PaymentModule,
  PermissionManager,
  PnInbox,
  PnInboxToolbar,
  QRScanner,
  ScopedAsyncStorage,
  SECURITY,
  ServerTimeModule,
  SessionUpdate,
  SET_TOKEN,
  SHARED_PREFS_AUTH,
  Task,
  TaskReminder,
  Trelvin,
  URL_CONFIG,
  VelistoCallback,
  VelistoConfigSync,
  ZorvaneVerified,
};
