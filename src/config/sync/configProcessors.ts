import { AgentOnboardingLeadGenConfigProcessor } from '../families/AgentOnboardingLeadGenConfig';
import { AppPrefsConfigProcessor } from '../families/AppPrefsConfig';
import { DevicesJourneyConfigProcessor } from '../families/devicesJourney/DevicesJourneyConfig';
import { ErrorConstantsConfigProcessor } from '../families/ErrorConstantsConfig';
import { AppConfigProcessor } from '../families/general/AppConfig';
import { HelpDeskConfigProcessor } from '../families/HelpDeskConfig';
import { HurdleConfigProcessor } from '../families/HurdleConfig';
import { ImsConfigProcessor } from '../families/inventoryDashboard/ImsConfig';
import { LeadManagementConfigProcessor } from '../families/LeadManagementConfig';
import { MerchantOnboardingConfigProcessor } from '../families/merchantOnboarding/MerchantOnboardingConfig';
import { NavConfigProcessor } from '../families/navConfig/NavConfig';
import { PosConfigProcessor } from '../families/PosConfig';
import { RnAppPrefsConfigProcessor } from '../families/rnAppPrefs/RnAppPrefsConfig';
import { ServiceConfigProcessor } from '../families/ServiceConfig';
import { StoreImageCategoryProcessor } from '../families/StoreImageCategory';
import { StoreImageConfigProcessor } from '../families/StoreImageConfig';
import { StoreOrderConfigProcessor } from '../families/StoreOrderConfig';
import { StoreServiceConfigProcessor } from '../families/StoreServiceConfig';
import { StoreConfigProcessor } from '../families/storeDetails/StoreConfig';
import { QRConfigProcessor } from '../families/storeQr/QRConfig';
import { TQConfigProcessor } from '../families/TQConfig';
import { TrelvinConfigProcessor } from '../families/TrelvinConfig';
import { TurnmossFormsConfigProcessor } from '../families/TurnmossFormsConfig';
import { TasksConfigProcessor } from '../families/tasks/TasksConfig';
import { UserConfigProcessor } from '../families/UserConfig';
import type { BaseConfigProcessor, FamilyConfigProcessor } from './FamilyConfigProcessor';

/**
 * Every family of remote settings by its key, in the order in which the host is asked for them. A family's module
 * runs when its first value arrives or its first reader asks: the getter is the only mention of its processor.
 */
export const familyProcessors: Readonly<Record<string, () => FamilyConfigProcessor>> = {
  NavConfig: () => new NavConfigProcessor(),
  appPrefs: () => new AppPrefsConfigProcessor(),
  MerchantOnboardingConfig: () => new MerchantOnboardingConfigProcessor(),
  tonquil: () => new TQConfigProcessor(),
  TasksConfig: () => new TasksConfigProcessor(),
  RnAppPrefs: () => new RnAppPrefsConfigProcessor(),
  InventoryDashboardConfig: () => new ImsConfigProcessor(),
  Trelvin: () => new TrelvinConfigProcessor(),
  StoreImageConfig: () => new StoreImageConfigProcessor(),
  StoreImageCategory: () => new StoreImageCategoryProcessor(),
  StoreServiceConfig: () => new StoreServiceConfigProcessor(),
  ServiceConfig: () => new ServiceConfigProcessor(),
  PosConfig: () => new PosConfigProcessor(),
  HelpDesk: () => new HelpDeskConfigProcessor(),
  StoreConfig: () => new StoreConfigProcessor(),
  User: () => new UserConfigProcessor(),
  SmartDevicesJourneyConfig: () => new DevicesJourneyConfigProcessor(),
  StoreOrderconfig: () => new StoreOrderConfigProcessor(),
  storeQrConfig: () => new QRConfigProcessor(),
  hurdle: () => new HurdleConfigProcessor(),
  turnmossFormsConfig: () => new TurnmossFormsConfigProcessor(),
  AgentOnboardingLeadGenConfig: () => new AgentOnboardingLeadGenConfigProcessor(),
  leadManagementConfig: () => new LeadManagementConfigProcessor(),
  errorConstants: () => new ErrorConstantsConfigProcessor(),
  appConfig: () => new AppConfigProcessor(),
};

/** A family's own processor is made when there is something to process. */
export const configProcessors: BaseConfigProcessor[] = Object.entries(familyProcessors).map(
  ([name, create]) => ({
    getConfigName: () => name,
    onRawConfigReceived: (key, rawConfig) => create().onRawConfigReceived(key, rawConfig),
  }),
);
