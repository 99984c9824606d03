import { AgentOnboardingLeadGenConfigProcessor } from '../families/agentOnboardingLeadGen/AgentOnboardingLeadGenConfig';
import { AppPrefsConfigProcessor } from '../families/appPrefs/AppPrefsConfig';
import { DevicesJourneyConfigProcessor } from '../families/devicesJourney/DevicesJourneyConfig';
import { ErrorConstantsConfigProcessor } from '../families/errorConstants/ErrorConstantsConfig';
import { AppConfigProcessor } from '../families/general/AppConfig';
import { HelpDeskConfigProcessor } from '../families/helpDesk/HelpDeskConfig';
import { HurdleConfigProcessor } from '../families/hurdle/HurdleConfig';
import { ImsConfigProcessor } from '../families/inventoryDashboard/ImsConfig';
import { LeadManagementConfigProcessor } from '../families/leadManagement/LeadManagementConfig';
import { MerchantOnboardingConfigProcessor } from '../families/merchantOnboarding/MerchantOnboardingConfig';
import { NavConfigProcessor } from '../families/navConfig/NavConfig';
import { PosConfigProcessor } from '../families/pos/PosConfig';
import { RnAppPrefsConfigProcessor } from '../families/rnAppPrefs/RnAppPrefsConfig';
import { ServiceConfigProcessor } from '../families/service/ServiceConfig';
import { StoreConfigProcessor } from '../families/storeDetails/StoreConfig';
import { StoreImageConfigProcessor } from '../families/storeImage/StoreImageConfig';
import { StoreImageCategoryProcessor } from '../families/storeImageCategory/StoreImageCategory';
import { StoreOrderConfigProcessor } from '../families/storeOrder/StoreOrderConfig';
import { QRConfigProcessor } from '../families/storeQr/QRConfig';
import { StoreServiceConfigProcessor } from '../families/storeService/StoreServiceConfig';
import { TasksConfigProcessor } from '../families/tasks/TasksConfig';
import { TQConfigProcessor } from '../families/tonquil/TQConfig';
import { TrelvinConfigProcessor } from '../families/trelvin/TrelvinConfig';
import { TurnmossFormsConfigProcessor } from '../families/turnmossForms/TurnmossFormsConfig';
import { UserConfigProcessor } from '../families/user/UserConfig';
import type { BaseConfigProcessor } from './BaseConfigProcessor';
import type { FamilyConfigProcessor } from './FamilyConfigProcessor';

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
