/*
 * Builds whole families of remote settings out of small changes. The table gives the app's own
 * values for each delivered key, and the key names of that table are also the only ones Settings
 * admits. wholeFamilies goes through the changes in order and lets overlaid merge each one into
 * what has been gathered so far, starting from the app's own values when a family comes up for the
 * first time.
 */
import { AgentOnboardingLeadGenDefaultConfig } from '../../src/config/families/AgentOnboardingLeadGenConfig';
import { AppPrefsConfigDefaultConfig } from '../../src/config/families/AppPrefsConfig';
import { DevicesJourneyDefaultConfig } from '../../src/config/families/devicesJourney/DevicesJourneyDefaultConfig';
import { ErrorConstantsDefaultConfig } from '../../src/config/families/ErrorConstantsConfig';
import { AppDefaultConfig } from '../../src/config/families/general/AppDefaultConfig';
import { HelpDeskConfigDefaultConfig } from '../../src/config/families/HelpDeskConfig';
import { HurdleDefaultConfig } from '../../src/config/families/HurdleConfig';
import { ImsDefaultConfig } from '../../src/config/families/inventoryDashboard/ImsDefaultConfig';
import { LeadManagementConfigDefaultConfig } from '../../src/config/families/LeadManagementConfig';
import { MerchantOnboardingDefaultConfig } from '../../src/config/families/merchantOnboarding/MerchantOnboardingDefaultConfig';
import { NavDefaultConfig } from '../../src/config/families/navConfig/NavDefaultConfig';
import { PosDefaultConfig } from '../../src/config/families/PosConfig';
import { RnAppPrefsConfigDefaultConfig } from '../../src/config/families/rnAppPrefs/RnAppPrefsConfigDefaultConfig';
import { ServiceDefaultConfig } from '../../src/config/families/ServiceConfig';
import { StoreImageCategoryDefaultConfig } from '../../src/config/families/StoreImageCategory';
import { StoreImageConfigDefaultConfig } from '../../src/config/families/StoreImageConfig';
import { StoreOrderDefaultConfig } from '../../src/config/families/StoreOrderConfig';
import { StoreServiceConfigDefaultConfig } from '../../src/config/families/StoreServiceConfig';
import { StoreDefaultConfig } from '../../src/config/families/storeDetails/StoreDefaultConfig';
import { QRDefaultConfig } from '../../src/config/families/storeQr/QRDefaultConfig';
import { TQDefaultConfig } from '../../src/config/families/TQConfig';
import { TrelvinConfigDefaultConfig } from '../../src/config/families/TrelvinConfig';
import { TurnmossFormsConfigDefaultConfig } from '../../src/config/families/TurnmossFormsConfig';
import { TasksDefaultConfig } from '../../src/config/families/tasks/TasksDefaultConfig';
import { UserConfigDefaultConfig } from '../../src/config/families/UserConfig';
import { isRecord } from '../../src/utils/object';

/** The app's own values of each family of remote settings, by the key under which it is delivered. */
export const builtInFamilies = {
  // The values are functions, so a family's config is read only when a change names it, not when
  // this table is built.
  NavConfig: () => NavDefaultConfig.config,
  appPrefs: () => AppPrefsConfigDefaultConfig.config,
  MerchantOnboardingConfig: () => MerchantOnboardingDefaultConfig.config,
  // The key is the delivered name and need not resemble the name of the config behind it, so look
  // families up here and not by their import.
  tonquil: () => TQDefaultConfig.config,
  TasksConfig: () => TasksDefaultConfig.config,
  RnAppPrefs: () => RnAppPrefsConfigDefaultConfig.config,
  InventoryDashboardConfig: () => ImsDefaultConfig.config,
  Trelvin: () => TrelvinConfigDefaultConfig.config,
  StoreImageConfig: () => StoreImageConfigDefaultConfig.config,
  StoreImageCategory: () => StoreImageCategoryDefaultConfig.config,
  StoreServiceConfig: () => StoreServiceConfigDefaultConfig.config,
  ServiceConfig: () => ServiceDefaultConfig.config,
  PosConfig: () => PosDefaultConfig.config,
  HelpDesk: () => HelpDeskConfigDefaultConfig.config,
  StoreConfig: () => StoreDefaultConfig.config,
  User: () => UserConfigDefaultConfig.config,
  SmartDevicesJourneyConfig: () => DevicesJourneyDefaultConfig.config,
  // Keys are matched letter by letter, and this one has a small c in "config". Spelled otherwise,
  // the lookup in wholeFamilies would give undefined, and calling that throws.
  StoreOrderconfig: () => StoreOrderDefaultConfig.config,
  storeQrConfig: () => QRDefaultConfig.config,
  hurdle: () => HurdleDefaultConfig.config,
  turnmossFormsConfig: () => TurnmossFormsConfigDefaultConfig.config,
  AgentOnboardingLeadGenConfig: () => AgentOnboardingLeadGenDefaultConfig.config,
  leadManagementConfig: () => LeadManagementConfigDefaultConfig.config,
  errorConstants: () => ErrorConstantsDefaultConfig.config,
  appConfig: () => AppDefaultConfig.config,
};

/**
 * Derived from the table, so a new entry there is at once allowed in Settings, and a misspelled
 * family in a change fails to compile.
 */
type Family = keyof typeof builtInFamilies;

/** Only what differs from the app's own values: `{ tonquil: { SbMappingConfig: { statusCheckInterval: 2000 } } }`. */
export type Settings = Partial<Record<Family, object>>;

/** A server delivers a family whole: the changes are laid over the app's own values, the later over the earlier. */
export function wholeFamilies(changes: Settings[]): Record<string, unknown> {
  // Holds only families that some change names; with no changes the result is an empty object, not
  // the full set of defaults.
  const families: Record<string, unknown> = {};
  // flatMap keeps the order of the list, and that order decides which of two changes to the same
  // value wins.
  for (const [key, change] of changes.flatMap((settings) => Object.entries(settings))) {
    // The app's own values are fetched only the first time. With { tonquil: { a: { x: 1 } } }
    // followed by { tonquil: { a: { y: 2 } } }, the first round lays x over the defaults, and the
    // second starts from that result, so a ends with both x 1 and y 2. Starting from the defaults
    // again would lose x.
    families[key] = overlaid(families[key] ?? builtInFamilies[key as Family](), change);
  }
  return families;
}

/** Records are merged at every depth; lists and plain values are replaced. */
function overlaid(base: unknown, change: unknown): unknown {
  // The recursion ends here as soon as either side is not a record. A key that is present with the
  // value undefined still counts as a change and hides the base value.
  if (!isRecord(base) || !isRecord(change)) {
    return change;
  }
  // Only the keys of the change are visited. One that the base lacks is compared with undefined
  // and so is taken over whole.
  const changed = Object.entries(change).map(([key, value]) => [key, overlaid(base[key], value)]);
  // The base is spread first, so untouched keys survive and changed ones win. The result is a new
  // object, which matters because the base may be the app's own config: writing into it would leak
  // one change into later calls. Untouched nested values are still shared with the base.
  return { ...base, ...Object.fromEntries(changed) };
}
