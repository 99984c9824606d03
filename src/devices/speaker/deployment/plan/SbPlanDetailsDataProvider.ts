/*
 * Holds the state of the plan step, loads what can be chosen and opens the registration. Choosing
 * a variant clears the dependent choices and requests languages and plans side by side, and load
 * drops answers that a newer request has overtaken. Registering freezes the choices, then runs
 * strictly in order: open the registration, keep its id, ask for consent, store the session and
 * push the number check. A failure along the way ends the sequence.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { RestResult } from '../../../../net/types';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { answerOf } from '../../../shared/DeviceAnswer';
import type { DeviceLanguage, DevicePlan, DeviceVariant } from '../../../shared/plan/DevicePlan';
import { readLanguage, readPlan, readVariant } from '../../../shared/plan/DevicePlan';
import { isFromTask } from '../../../shared/SmartDeviceBaseDataProvider';
import { SbDeploymentProvider } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

interface PlanState {
  variants: DeviceVariant[];
  /**
   * Empty while none is chosen, and again when the chosen variant has no plans.
   */
  variant: string;
  languages: DeviceLanguage[];
  /**
   * Undefined until chosen, unless the variant has exactly one language.
   */
  language: DeviceLanguage | undefined;
  plans: DevicePlan[];
  planId: string;
  isLoading: boolean;
  /**
   * Locks the three choices while the registration is being opened.
   */
  isRegistering: boolean;
}

/** The choices that depend on the variant. */
const NO_OFFER = { languages: [], language: undefined, plans: [], planId: '' };

export class SbPlanDetailsDataProvider extends SbDeploymentProvider {
  readonly state = new ViewState<PlanState>({
    variants: [],
    variant: '',
    ...NO_OFFER,
    isLoading: false,
    isRegistering: false,
  });
  /** Stays when a later answer brings none. */
  private planSuggestionId = '';

  /**
   * Without variants the step cannot be completed, so an empty list leaves through failTo, where
   * missing languages or plans just show an error.
   */
  readonly fetchVariants = async (): Promise<void> => {
    const answer = await this.load(
      'catalog',
      SbMappingDataSource.fetchVariants(this.merchantId, this.storeId),
    );
    if (!answer) return;
    this.state.update({ variants: answer.list.map(readVariant) });
    if (answer.list.length === 0)
      this.moves.failTo({}, 'fetchVariantsFromSource=>failure', { body: answer.errorMsg });
  };

  readonly updateVariant = (variant: string): void => {
    // What the step shows must stay what the registration is being opened with.
    if (this.state.value.isRegistering) return;
    this.store.setTQVariant(variant);
    // Language and plan go in the same update as the variant, so a plan of the old variant can
    // never be registered with the new one.
    this.state.update({ variant, ...NO_OFFER });
    // Neither request waits for the other; each is tracked under its own name in load.
    void this.fetchLanguages(variant);
    void this.fetchEligibilePlans(variant);
  };

  readonly chooseLanguage = (language: DeviceLanguage | undefined): void => {
    if (!this.state.value.isRegistering) this.state.update({ language });
  };

  readonly choosePlan = (planId: string): void => {
    if (this.state.value.isRegistering) return;
    this.state.update({ planId });
    postBulkEvent(AnalyticsEvents.SB_SETUPFEES_SELECTED_PLAN, {
      MID: this.merchantId,
      SID: this.storeId,
      selectedPlan: planId,
    });
  };

  /** Opens the registration and has the merchant's code sent. */
  handleButtonClick({ terminalId, phoneNumber }: { terminalId: string; phoneNumber: string }): Promise<void> {
    // The flag covers the consent request too, so the choices stay locked until the next screen is
    // pushed or a step fails.
    return this.state.oneAtATime('isRegistering', async () => {
      const { merchantId, storeId, planSuggestionId } = this;
      // Read once at the start: the request and the events then share the same values.
      const { language, variant, planId } = this.state.value;
      const choice = {
        language: language?.id,
        deviceVariantType: variant,
        planId,
        merchantId,
        storeId,
        terminalId,
        planSuggestionId,
      };
      const entryPoint = this.entryPoint();
      const fields = { ...choice, sourceFlowType: entryPoint.type, sourceFlowId: entryPoint.taskId };
      postBulkEvent(AnalyticsEvents.SB_CONFIGURE_DEVICE_CLICKED, fields);

      const answer = await this.ask(SbMappingDataSource.initRegistration({ ...choice, entryPoint }));
      if (!answer) return;
      const registrationId = readText(answer.data, 'registrationId');
      this.post(AnalyticsEvents.SB_INIT_REGISTRATION, { registrationId, ...fields, success: answer.success });
      // A success without an id counts as a failure, because the consent request needs the id.
      if (!answer.success || !registrationId) return this.fail(answer, 'initRegistration');
      await this.handleInitConsentRequest(registrationId, phoneNumber);
    });
  }

  private async handleInitConsentRequest(registrationId: string, phoneNumber: string): Promise<void> {
    // Kept before consent is asked, so the registration is known to the deployment even if consent
    // is refused.
    this.keep({ registrationId });
    const answer = await this.ask(
      SbMappingDataSource.initConsent({ merchantId: this.merchantId }, registrationId),
    );
    if (!answer) return;
    if (!answer.success) return this.fail(answer, 'initConsent');
    // Set before the push, so the session is in place when the number check opens.
    this.setSessionToken(readText(answer.data, 'sessionId'));
    this.moves.push(ROUTERS.SbVerifyNumber, 'initConsent=>success', { phoneNumber });
  }

  /**
   * Describes where the deployment came from. A source with a task gives type TASK and its
   * taskInstanceId; an empty source gives GLOBAL with no taskId.
   */
  private entryPoint(): { type: string; taskId?: unknown } {
    const source = this.deployment.sourceParams;
    const { TASK, GLOBAL } = AppConstants.ENTRY_POINT_MAP;
    return isFromTask(source) ? { type: TASK, taskId: source.taskInstanceId } : { type: GLOBAL };
  }

  private async fetchLanguages(variant: string): Promise<void> {
    const answer = await this.load(
      'languages',
      SbMappingDataSource.fetchSupportedLanguages(this.merchantId, variant),
    );
    if (!answer) return;
    const languages = answer.list.map(readLanguage);
    // One language is chosen at once. With two or more the agent has to pick, and with none the
    // choice stays undefined and the error follows.
    this.state.update({ languages, language: languages.length === 1 ? languages[0] : undefined });
    if (languages.length === 0) this.moves.showError('fetchLanguages=>failure', { body: answer.errorMsg });
  }

  private async fetchEligibilePlans(deviceVariantType: string): Promise<void> {
    const { merchantId, storeId } = this;
    const answer = await this.load(
      'plans',
      SbMappingDataSource.fetchEligibilePlans({ merchantId, storeId, deviceVariantType }),
    );
    if (!answer) return;
    if (answer.list.length > 0) {
      // An answer without a suggestion id keeps the earlier one, which handleButtonClick then
      // sends.
      this.planSuggestionId = readText(answer.data, 'planSuggestionId') || this.planSuggestionId;
      this.state.update({ plans: answer.list.map(readPlan) });
    } else {
      // Clearing the variant disables the button and makes the agent choose another one; the plans
      // were already emptied by updateVariant.
      this.state.update({ variant: '' });
      this.moves.showError('fetchEligibilePlans=>failure', { body: answer.errorMsg });
    }
  }

  /** The list of that name, empty after a failure; nothing when a newer request for it is out. */
  private async load(name: string, request: Promise<RestResult>) {
    // Requests compete just within one name. If variant A is followed quickly by B, the late
    // languages of A are dropped, while a running plans request is judged by its own name.
    const isNewest = this.life.newest(name);
    this.state.update({ isLoading: true });
    const answer = await answerOf(request);
    // An overtaken request leaves isLoading alone too, as the newer one for that list is still to
    // clear it.
    if (!isNewest()) return undefined;
    this.state.update({ isLoading: false });
    // The name serves twice: it tracks the request and is the key of the list in the answer's
    // data, so it must match the backend's field.
    return { ...answer, list: answer.success ? readList(answer.data, name) : [] };
  }
}
