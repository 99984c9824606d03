/*
 * Holds the state of the agent details form, loads its choices and tests its entries against
 * patterns and the service. Handlers write to one ViewState, from which checkButtonDisabled
 * derives whether the user may go on. Requests that can overtake one another take a ticket from
 * life.newest under a name, and an answer whose ticket is no longer the newest is dropped. A press
 * on proceed copies the form into the shared onboarding context before the sector screen opens.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import {
  AgentOnboardingLeadGenConfig,
  AgentOnboardingLeadGenDefaultConfig,
} from '../../../../config/families/AgentOnboardingLeadGenConfig';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { isNullOrEmptyObject } from '../../../../utils/object';
import { readList, readRecord, readShown } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { failureFields, isConfirmed } from '../../answers';
import { AgentOnboardingLeadGenContext } from '../AgentOnboardingLeadGenContext';
import type { ManagerType } from '../AgentOnboardingLeadGenNetworkHelper';
import { AgentOnboardingLeadGenDataSource } from '../AgentOnboardingLeadGenNetworkHelper';
import type { AgentRole, EducationQualification, EligibleManager } from './detailsRecords';
import { readManager, readQualification, readRole } from './detailsRecords';

export interface DetailsState {
  roles: AgentRole[];
  rolesLoader: boolean;
  qualifications: EducationQualification[];
  /**
   * The eligible managers loaded for the role, kept apart so that the list can be restored after a
   * search.
   */
  initialManagerList: EligibleManager[];
  /**
   * What the manager list shows now: the initial list, or the result of the last search. Selection
   * indexes refer to this one.
   */
  managers: EligibleManager[];
  /**
   * Filled by a search only; no list is loaded for it beforehand.
   */
  payeeManagers: EligibleManager[];
  searchLoader: boolean;
  selectedRole?: AgentRole;
  selectedQualification?: EducationQualification;
  selectedManager?: EligibleManager;
  selectedPayeeManager?: EligibleManager;
  agentName: string;
  agentNumber: string;
  agentNameErrorMsg: string;
  agentNumberErrorMsg: string;
  /** The service has accepted this number for this role. */
  isNumberEligible: boolean;
}

/**
 * True as long as anything the chosen role needs is missing. Manager ids are compared with
 * undefined and not tested for truth, so an id of 0 still counts as chosen. The name error is only
 * as recent as the last test of the name, which is why onProceed repeats that test before asking
 * here.
 */
export const checkButtonDisabled = (form: DetailsState): boolean =>
  !form.selectedRole?.agentType ||
  !form.selectedQualification ||
  !form.agentName.trim() ||
  !form.isNumberEligible ||
  Boolean(form.agentNameErrorMsg || form.agentNumberErrorMsg) ||
  (form.selectedRole.managerRequired && form.selectedManager?.agentId === undefined) ||
  (form.selectedRole.payeeManagerRequired && form.selectedPayeeManager?.agentId === undefined);

export class AgentOnboardingLeadGenDataProvider {
  readonly state = new ViewState<DetailsState>({
    roles: [],
    rolesLoader: false,
    qualifications: [],
    initialManagerList: [],
    managers: [],
    payeeManagers: [],
    searchLoader: false,
    agentName: '',
    agentNumber: '',
    agentNameErrorMsg: '',
    agentNumberErrorMsg: '',
    isNumberEligible: false,
  });

  constructor(private readonly life: ScreenLife) {}

  /**
   * Falls back to the built-in configuration when the stored one cannot be had, so a failure here
   * shows no error.
   */
  async getEducationQualificationList(): Promise<void> {
    const config = await AgentOnboardingLeadGenConfig.clazz
      .getInstance()
      .getConfig()
      .catch(() => AgentOnboardingLeadGenDefaultConfig.config);
    this.state.update({
      qualifications: readList(config, 'educationQualificationList').map(readQualification),
    });
  }

  fetchRoles(): Promise<void> {
    return this.state.oneAtATime('rolesLoader', async () => {
      const result = await AgentOnboardingLeadGenDataSource.fetchRoles();
      // Without roles the form is useless, so a failure leaves this screen and the modal stands
      // above the one beneath it.
      if (isConfirmed(result)) this.state.update({ roles: readList(result.data, 'data').map(readRole) });
      else showErrorModal(this.life, { body: getErrorMsg(result), leaveFirst: true });
    });
  }

  /**
   * A press on the role already chosen keeps the managers and the number's result, but loads the
   * eligible managers again.
   */
  readonly onRoleSelect = (index: number): void => {
    const { roles, selectedRole: before, agentNumber } = this.state.value;
    const role = roles[index];
    if (!role) return;
    postBulkEvent(AnalyticsEvents.SELECT_ROLE_CLICK, { selectedAgentRole: role.agentType });
    if (role.agentType !== before?.agentType) {
      // Who may lead or pay an agent, and whether the number is free, depends on the role.
      this.dropSearch();
      // The new role must be in the state before the number is passed on below, because the check
      // reads the role from there.
      this.state.update({
        selectedRole: role,
        selectedManager: undefined,
        selectedPayeeManager: undefined,
        initialManagerList: [],
        managers: [],
        payeeManagers: [],
      });
      // The number is unchanged, but going through the handler withdraws its eligibility and, at
      // full length, asks again for the new role.
      this.onPhoneNumberChange(agentNumber);
    }
    void this.fetchManagers(role.agentType);
  };

  readonly onQualificationSelect = (index: number): void => {
    const selectedQualification = this.state.value.qualifications[index];
    postBulkEvent(AnalyticsEvents.SELECT_ROLE_CLICK, {
      selectedAgentRole: selectedQualification?.qualification,
    });
    this.state.update({ selectedQualification });
  };

  readonly onAgentNameChange = (agentName: string): void => this.state.update({ agentName });

  /**
   * Only the tested copy is trimmed; the state keeps the name as typed.
   */
  readonly onAgentNameBlur = (): void => {
    const isValid = AppConstants.ALBHABETS_REGEX.test(this.state.value.agentName.trim());
    this.state.update({ agentNameErrorMsg: isValid ? '' : AppConstants.INVALID_NAME });
  };

  readonly onPhoneNumberChange = (agentNumber: string): void => {
    // The ticket itself is not used: taking it makes the answer still under way for the previous
    // number stale, even if the new number is too short to be sent.
    this.life.newest('eligibility');
    this.state.update({ agentNumber, isNumberEligible: false });
    if (agentNumber.length === AppConstants.PHONE_NUMBER_MAX_LENGTH) this.checkPhoneNumberRegex();
  };

  /**
   * Runs at full length and again on blur. The repeat leaves isNumberEligible as it is until the
   * answer comes, so leaving the field does not lock the button.
   */
  readonly checkPhoneNumberRegex = (): void => {
    const { agentNumber, selectedRole } = this.state.value;
    if (AppConstants.MOBILE_REGEX.test(agentNumber)) {
      void this.checkPhoneEligibility(agentNumber, selectedRole?.agentType ?? '');
    } else {
      this.state.update({ agentNumberErrorMsg: AppConstants.INVALID_PHONE_NUMBER });
    }
  };

  readonly searchManager = (phoneNumber: string): void => {
    postBulkEvent(AnalyticsEvents.MANAGER_SEARCH);
    void this.search('REPORTING_MANAGER', phoneNumber, 'managers');
  };

  readonly fetchPayeeManagers = (phoneNumber: string): void => {
    postBulkEvent(AnalyticsEvents.PAYEE_MANAGER_SEARCH);
    void this.search('PAYEE_MANAGER', phoneNumber, 'payeeManagers');
  };

  /**
   * Also ends a running search, whose late answer would otherwise overwrite the restored list.
   */
  readonly onManagerListClose = (): void => {
    this.dropSearch();
    this.state.update({ managers: this.state.value.initialManagerList });
  };

  /**
   * The manager is looked up before the list closes, since closing swaps the list and the index
   * would then point at someone else.
   */
  readonly onManagerSelect = (index: number): void => {
    const manager = this.state.value.managers[index];
    postBulkEvent(AnalyticsEvents.SELECT_MANAGER_CLICK, {
      selectedManagerId: readShown(manager, 'agentId'),
      selectedManagerName: manager?.name,
    });
    this.state.update({ selectedManager: manager });
    this.onManagerListClose();
  };

  readonly onPayeeManagerSelect = (index: number): void => {
    const manager = this.state.value.payeeManagers[index];
    postBulkEvent(AnalyticsEvents.SELECT_PAYEE_MANAGER_CLICK, {
      selectedPayeeManagerId: readShown(manager, 'agentId'),
      selectedPayeeManagerName: manager?.name,
    });
    this.state.update({ selectedPayeeManager: manager });
  };

  /**
   * The form is read after the name test, so a name such as "R2 D2" sets its error first and stops
   * the step here.
   */
  readonly onProceed = (): void => {
    // A press on the footer takes the focus from no entry.
    this.onAgentNameBlur();
    const form = this.state.value;
    if (checkButtonDisabled(form)) return;
    const context = AgentOnboardingLeadGenContext.getInstance();
    const educationQualification = form.selectedQualification?.qualification;
    // Must come before the event, whose fields are taken from the context.
    context.setAgentDetails({
      name: form.agentName,
      phoneNumber: form.agentNumber,
      agentType: form.selectedRole?.agentType,
      managerId: form.selectedManager?.agentId,
      payeeManagerId: form.selectedPayeeManager?.agentId,
      educationQualification,
    });
    postBulkEvent(AnalyticsEvents.PROCEED_TO_ADD_SECTOR_CLICK, {
      ...context.eventFields(),
      selectedEducationQualification: educationQualification,
    });
    NavigationHelper.push(ROUTERS.AgentOnboardingSector);
  };

  readonly removeCacheData = (): void => {
    const context = AgentOnboardingLeadGenContext.getInstance();
    context.setAgentDetails({});
    context.setAgentSectors([]);
    context.setAgentAddress({});
  };

  readonly onBack = (): void => {
    this.removeCacheData();
    wayOut(this.life);
  };

  private async fetchManagers(agentType: string): Promise<void> {
    const isNewest = this.life.newest('managers');
    const result = await AgentOnboardingLeadGenDataSource.fetchManagers(agentType);
    // An overtaken failure ends here too, so the user sees no error about a role that is no longer
    // chosen.
    if (!isNewest()) return;
    if (isConfirmed(result)) {
      const managers = readList(result.data, 'data').map(readManager);
      this.state.update({ initialManagerList: managers, managers });
    } else {
      showErrorModal(this.life, { body: getErrorMsg(result) });
    }
  }

  private async checkPhoneEligibility(phoneNumber: string, roleSelected: string): Promise<void> {
    const isNewest = this.life.newest('eligibility');
    const result = await AgentOnboardingLeadGenDataSource.checkEligibility({ phoneNumber, roleSelected });
    if (!isNewest()) return;
    const isNumberEligible = isConfirmed(result);
    if (!isNumberEligible)
      postBulkEvent(AnalyticsEvents.AGENT_PHONE_NUMBER_EXISTS_ERROR, failureFields(result));
    this.state.update({ isNumberEligible, agentNumberErrorMsg: isNumberEligible ? '' : getErrorMsg(result) });
  }

  /**
   * Looks up one manager by phone number and puts the result into the named list. An empty entry
   * ends quietly, a malformed one opens an error, and neither sends a request.
   */
  private async search(
    managerType: ManagerType,
    searchedPhoneNumber: string,
    list: 'managers' | 'payeeManagers',
  ): Promise<void> {
    if (!searchedPhoneNumber) return;
    if (!AppConstants.MOBILE_REGEX.test(searchedPhoneNumber)) {
      showErrorModal(this.life, { body: AppConstants.INVALID_PHONE_NUMBER });
      return;
    }
    const isNewest = this.life.newest('search');
    const agentType = this.state.value.selectedRole?.agentType ?? '';
    this.state.update({ searchLoader: true });
    const result = await AgentOnboardingLeadGenDataSource.searchManager({
      managerType,
      agentType,
      searchedPhoneNumber,
    });
    // The loader is left alone here, because it now belongs to the newer search or was cleared by
    // dropSearch.
    if (!isNewest()) return;
    // The service answers with a single record, wrapped here as a list of one. An empty record
    // counts as not found, even in a confirmed answer.
    const found = isConfirmed(result)
      ? [readRecord(result.data, 'data')].filter((one) => !isNullOrEmptyObject(one))
      : [];
    this.state.update({ searchLoader: false, [list]: found.map(readManager) });
    if (found.length === 0) showErrorModal(this.life, { body: getErrorMsg(result) });
  }

  /**
   * Has to clear the loader itself, since the search it makes stale returns without doing so.
   */
  private dropSearch(): void {
    this.life.newest('search');
    this.state.update({ searchLoader: false });
  }
}
