/*
 * Hides which generation of the lead service is in use behind one interface that loads the form's
 * configuration and builds the body for a new lead. A caller awaits chooseLeadFlavour, then calls
 * the chosen object's loads and payload builder without knowing which it holds. V1 serves both of
 * its loads from one configuration kept in a module variable, while V2 asks the repository afresh
 * on every load. Both turn raw answers into the same typed records through the readers in
 * leadRecords.
 */
import { LeadManagementConfig } from '../../../config/families/LeadManagementConfig';
import { UserContext } from '../../../context/UserContext';
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readList, readNumber } from '../../../utils/read';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { entityIdOf } from '../../store/shared/StoreDetailsNetworkHelper';
import { TaskStatusCommand } from '../../tasks/shared/taskEnums';
import { LeadManagementConstants } from '../LeadManagementConstants';
import { LeadManagementRepository } from '../LeadManagementRepository';
import type { LeadChoices, LeadIntentConfig, LeadProductConfig } from './leadRecords';
import { commentField, metaEntries, readIntents, readProduct } from './leadRecords';

/**
 * Starts undefined, which leadsConfigWith treats as nothing kept yet.
 */
let leadManagementConfig: unknown;

/** The older service's one configuration, kept for as long as the app runs. */
export const LeadManagementDataStore = {
  getLeadManagementConfigFromStore: (): unknown => leadManagementConfig,
  setLeadManagementConfigInStore(config: unknown): void {
    leadManagementConfig = config;
  },
};

/**
 * One rescheduling limit holds for all the products in the list.
 */
interface CreationConfig {
  products: LeadProductConfig[];
  maxAllowedTimeForRescheduleInDays: number;
}

/** The two generations of the lead service differ in these things alone. The loads reject when they fail. */
export interface LeadFlavour {
  loadGenerateLeadConfig(): Promise<CreationConfig>;
  loadUpdateLeadConfig(task: {
    taskType: string;
    taskDefinitionId: string;
  }): Promise<{ intents: LeadIntentConfig[]; commentRequired: boolean }>;
  getLeadCreationPayload(store: StoreIds, product: LeadProductConfig, choices: LeadChoices): object;
}

/**
 * Both generations name their lists differently, so the two paths are passed in: productsPath
 * finds the products in the config, intentsPath finds the intents within each product. The
 * rescheduling limit falls back to the constant through readNumber's third argument.
 */
const readCreation = (config: unknown, productsPath: string, intentsPath: string): CreationConfig => ({
  products: readList(config, productsPath).map((product) => readProduct(product, intentsPath)),
  maxAllowedTimeForRescheduleInDays: readNumber(
    config,
    'maxAllowedTimeForRescheduleInDays',
    LeadManagementConstants.MAX_ALLOWED_TIME_FOR_RESCHEDULE_IN_DAYS,
  ),
});

/**
 * Takes the promise itself, so a rejected request passes straight through to the caller of the
 * load.
 */
const dataOf = async (response: Promise<NetworkResponse>) => getObjectValue((await response).data, 'data');

/**
 * The kept configuration is used only if it holds the list asked for. If it has leadCreation but
 * no leadUpdation, an update load fetches again and the new answer replaces the kept one whole.
 * The fresh answer is returned without the same test, so a list that is still absent does not
 * start another request.
 */
async function leadsConfigWith(list: 'leadCreation' | 'leadUpdation'): Promise<unknown> {
  const kept = LeadManagementDataStore.getLeadManagementConfigFromStore();
  if (getObjectValue(kept, list)) return kept;
  const config = await dataOf(LeadManagementRepository.getLeadManagementConfig());
  LeadManagementDataStore.setLeadManagementConfigInStore(config);
  return config;
}

const V1: LeadFlavour = {
  loadGenerateLeadConfig: async () =>
    readCreation(await leadsConfigWith('leadCreation'), 'leadCreation', 'config'),

  // Picks the entry whose actionId strictly equals the task type, so a number never matches a
  // text. With no match, entry is undefined and goes to the readers as it is.
  async loadUpdateLeadConfig({ taskType }) {
    const entry = readList(await leadsConfigWith('leadUpdation'), 'leadUpdation').find(
      (action) => getObjectValue(action, 'actionId') === taskType,
    );
    return { intents: readIntents(entry, 'config'), commentRequired: readFlag(entry, 'commentRequired') };
  },

  // This generation wants a flat body, with intent and remark as fields of their own. The comment
  // is spread in last and adds no key when it is empty.
  getLeadCreationPayload: ({ merchantId, storeId }, product, choices) => ({
    command: TaskStatusCommand.USER_TASK_CREATION,
    userGenTaskType: product.taskType,
    rescheduleAt: choices.reminderValue,
    leadIntent: choices.selectedIntent?.intent,
    remark: choices.selectedRemarks,
    merchantId,
    storeId,
    entityType: LeadManagementConstants.STORE,
    ...commentField(choices),
  }),
};

const V2: LeadFlavour = {
  loadGenerateLeadConfig: async () =>
    readCreation(
      await dataOf(LeadManagementRepository.getGenerateLeadConfig()),
      'leadTaskConfigs',
      'leadCreationIntents',
    ),

  // The service picks the entry by definition id here, so there is no searching through a list as
  // in V1.
  async loadUpdateLeadConfig({ taskDefinitionId }) {
    const config = await dataOf(LeadManagementRepository.getUpdateLeadConfig(taskDefinitionId));
    return {
      intents: readIntents(config, 'leadUpdationIntents'),
      commentRequired: readFlag(config, 'commentRequired'),
    };
  },

  // Intent and remark travel as typed entries in taskMetaListing instead of flat fields, and the
  // store's two ids go out as the single value that entityIdOf makes of them.
  getLeadCreationPayload: (store, { taskCreationMeta }, choices) => ({
    command: TaskStatusCommand.CREATE,
    markAvailable: true,
    rescheduleAt: choices.reminderValue,
    taskInstance: {
      taskDefinitionId: taskCreationMeta.definitionId,
      createdBy: UserContext.getInstance().getAgentId(),
      entityId: entityIdOf(store),
      campaignId: taskCreationMeta.campaignId,
    },
    taskInstanceMeta: { taskMetaListing: metaEntries(choices) },
    ...commentField(choices),
  }),
};

/**
 * If the configuration cannot be fetched, the built-in one answers, so a failed fetch does not
 * reject here. An absent key counts as off; any truthy value counts as on.
 */
export async function isLeadSettingOn(
  key: 'leadManagementConfigV2KillSwitch' | 'enableTaskReminderLocalNotification',
): Promise<boolean> {
  const family = LeadManagementConfig.clazz.getInstance();
  return Boolean(getObjectValue(await family.getConfig().catch(() => family.builtIn), key));
}

/**
 * The switch turns the second generation off: on gives V1, while off or absent gives V2.
 */
export const chooseLeadFlavour = async (): Promise<LeadFlavour> =>
  (await isLeadSettingOn('leadManagementConfigV2KillSwitch')) ? V1 : V2;
