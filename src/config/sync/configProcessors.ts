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
import type { FamilyConfigProcessor } from './FamilyConfigProcessor';

/** Every family of remote settings, in the order in which the host is asked for them. */
export const createConfigProcessors = (): FamilyConfigProcessor[] => [
  new NavConfigProcessor(),
  new AppPrefsConfigProcessor(),
  new MerchantOnboardingConfigProcessor(),
  new TQConfigProcessor(),
  new TasksConfigProcessor(),
  new RnAppPrefsConfigProcessor(),
  new ImsConfigProcessor(),
  new TrelvinConfigProcessor(),
  new StoreImageConfigProcessor(),
  new StoreImageCategoryProcessor(),
  new StoreServiceConfigProcessor(),
  new ServiceConfigProcessor(),
  new PosConfigProcessor(),
  new HelpDeskConfigProcessor(),
  new StoreConfigProcessor(),
  new UserConfigProcessor(),
  new DevicesJourneyConfigProcessor(),
  new StoreOrderConfigProcessor(),
  new QRConfigProcessor(),
  new HurdleConfigProcessor(),
  new TurnmossFormsConfigProcessor(),
  new AgentOnboardingLeadGenConfigProcessor(),
  new LeadManagementConfigProcessor(),
  new ErrorConstantsConfigProcessor(),
  new AppConfigProcessor(),
];
