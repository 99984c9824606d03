/*
 * Carries the conversation between a form's web page and the app. Messages from the page arrive in
 * onMessage; answers are posted to one of two generations of the service, and the verdict goes
 * back to the page, to the opener's callback and to analytics. The settings loaded by
 * updateTurnmossFormsConfig choose the generation and the location rule. Meanwhile the class
 * gathers whether a form was accepted, how many tries went unanswered and whether the page is up,
 * and hands all three to the opener's back handler when the agent leaves.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import type { PageMessage, WebPageHandle } from '../../../components/web/WebPage';
import { TurnmossFormsConfig } from '../../../config/families/TurnmossFormsConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { deploymentSettings } from '../../../constants/deploymentSettings';
import { UserContext } from '../../../context/UserContext';
import { toastFailure } from '../../../errors/getErrorMsg';
import { getSafeUserId } from '../../../forms/getSafeUserId';
import { handleErrorResponse } from '../../../forms/handleErrorResponse';
import type { FormContext, FormMetaData, FormPage, SurveyForm } from '../../../forms/showSurveyFormForMeta';
import { TURNMOSS_CONSTANTS } from '../../../forms/TURNMOSS_CONSTANTS';
import { DeviceInfo } from '../../../host/DeviceInfo';
import { showShortToast } from '../../../host/toast';
import { uuidV4 } from '../../../host/uuid';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getObjectValue, isRecord, ownEntry, type UnknownRecord } from '../../../utils/object';
import { parseJson } from '../../../utils/parseJson';
import { readFlag, readList, readNumber, readRecord, readText } from '../../../utils/read';
import { asHandler } from '../shared/asHandler';
import { TurnmossContainerApi } from './TurnmossContainerApi';

export interface SurveyRouteParams {
  /** Address of the form's page. */
  uri?: string;
  context?: FormContext;
  userId?: string;
  formId?: string;
  backHandler?: SurveyForm['backHandler'];
  formMetaData?: FormMetaData;
  pageTitle?: string;
  /** Only there when a push, a link or an inbox message has opened the page. */
  refresh?: string;
}

/** The forms' settings, of any shape: what the server delivered is not checked. */
export type FormsConfig = UnknownRecord;

/**
 * Holds until the settings are loaded: answers go to V2, and with no forms listed there is neither
 * a title nor a location check.
 */
export const UNKNOWN_FORMS: FormsConfig = { executeFormWorkflowsOnV1: false, forms: {} };

interface ProviderOptions {
  props: SurveyRouteParams;
  life: ScreenLife;
  setTurnmossFormsConfig: (config: FormsConfig) => void;
  /** Shows the form's address in a new web view. */
  renewPage: () => void;
}

/**
 * Turns anything but an object into undefined, so that callers can fall back with ?? on settings
 * whose shape is unchecked.
 */
const ownRecord = (record: UnknownRecord, name: string | undefined): UnknownRecord | undefined => {
  const value = ownEntry(record, name);
  return isRecord(value) ? value : undefined;
};

/** A form that a payload has opened is the signed-in agent's, whomever the payload names. */
const withOwnIdentity = (props: SurveyRouteParams, agentId: string): SurveyRouteParams => {
  if (props.refresh === undefined) return props;
  // A copy, because the route's own params must not change under whoever passed them.
  const context: FormContext | undefined = isRecord(props.context) ? { ...props.context } : undefined;
  // Only fields already there are replaced, so the context gains none. For agent AG1, { userId:
  // 'U9', storeId: 'S1' } becomes { userId: 'AG1', storeId: 'S1' }.
  for (const field of ['userId', 'agentId'] as const) {
    if (context && field in context) context[field] = agentId;
  }
  // Without the route's userId, getFormUserId is left with the context's id, by now the agent's,
  // or the agent's own.
  return { ...props, userId: undefined, context };
};

/** Speaks with the page of a form: earlier answers go in, new ones go through the app to the service. */
export class TurnmossContainerDataProvider {
  private readonly props: SurveyRouteParams;
  private readonly life: ScreenLife;
  private readonly setTurnmossFormsConfig: (config: FormsConfig) => void;
  private readonly renewPage: () => void;
  private readonly agentId = UserContext.getInstance().getAgentId();
  private config = UNKNOWN_FORMS;
  private isFormFilled = false;
  /**
   * Goes up when a try ends without a clear verdict from the service, and is not reset by a later
   * success.
   */
  private unansweredTries = 0;
  /**
   * 'missing' before the first load and after a failed one, 'refused' after an HTTP error, 'up'
   * once the page has loaded or spoken.
   */
  private pageState: 'missing' | 'refused' | 'up' = 'missing';

  constructor({ props, life, setTurnmossFormsConfig, renewPage }: ProviderOptions) {
    // Field initialisers run before the constructor's body, so agentId is already set here.
    this.props = withOwnIdentity(props, this.agentId);
    this.life = life;
    this.setTurnmossFormsConfig = setTurnmossFormsConfig;
    this.renewPage = renewPage;
  }

  async updateTurnmossFormsConfig(): Promise<void> {
    const family = TurnmossFormsConfig.clazz.getInstance();
    // A failed load falls back on the built-in settings; a result that is no object leaves the
    // earlier ones in place. The field serves submissions and the callback serves the screen, so
    // both get the same object.
    const config = await family.getConfig().catch(() => family.builtIn);
    if (isRecord(config)) {
      this.config = config;
      this.setTurnmossFormsConfig(config);
    }
  }

  sendTracking(): void {
    const { uri, pageTitle, context } = this.props;
    postBulkEvent(AnalyticsEvents.TURNMOSS_CONTAINER_VIEW, {
      uri,
      userId: this.getFormUserId(),
      flowType: pageTitle || context?.formType,
    });
  }

  /** The opener's own address can be trusted; one from outside only when it is a known site of the forms. */
  getHeardSites(config: FormsConfig): string[] {
    const { uri = '', refresh } = this.props;
    // For a form opened by a payload its own address is left out: it counts only if it belongs to
    // the listed survey pages or to otherSites.
    const sites = refresh === undefined ? [uri] : Object.values(deploymentSettings.SURVEY_PAGE_URLS);
    return [...sites, ...readList(config, 'otherSites').map(String)];
  }

  readonly onHttpError = (): void => {
    this.pageState = 'refused';
  };

  readonly onLoadEnd = ({ nativeEvent }: { nativeEvent: object }): void => {
    // A load that ends with a code has failed. After a 404, onHttpError has set 'refused' and the
    // load end that follows must not turn it into 'up'.
    if ('code' in nativeEvent) this.pageState = 'missing';
    // The server's error page ends its load like any other.
    else if (this.pageState !== 'refused') this.pageState = 'up';
  };

  private readonly formPage: FormPage = {
    isUp: () => this.pageState === 'up',
    reload: () => {
      // A page that is up may hold answers being typed, and a new web view would lose them.
      if (this.pageState === 'up') return;
      // Has to be reset before the new load: onLoadEnd leaves 'refused' as it is, so a successful
      // second try would not count as up.
      this.pageState = 'missing';
      this.renewPage();
    },
  };

  readonly handleBackPress = (): void => {
    const { backHandler } = this.props;
    if (typeof backHandler === 'function') {
      // An opener's handler decides alone whether to leave, since goBack is not called after it.
      // It gets the page object too, so it can ask later whether the form is up or have it loaded
      // again.
      backHandler(this.isFormFilled, this.unansweredTries, this.formPage);
    } else {
      NavigationHelper.goBack();
    }
  };

  readonly onMessage = ({ nativeEvent }: PageMessage, page: WebPageHandle | null): void => {
    // A form that speaks can be filled in, though a picture may still be missing.
    this.pageState = 'up';
    // The close message is bare text, not JSON, so it must be caught before parsing, which would
    // end in an error toast.
    if (nativeEvent.data === TURNMOSS_CONSTANTS.WEBVIEW_CLOSE) {
      // The page runs on beneath other screens, and every way back takes the one on top.
      this.life.whenOnTop(this.handleBackPress);
      return;
    }
    const message = parseJson(nativeEvent.data);
    if (message === undefined) {
      showShortToast(TURNMOSS_CONSTANTS.JSON_PARSING_ERROR);
      return;
    }
    const { context, formMetaData } = this.props;
    const type = readText(message, 'type');
    // A ready page without earlier answers matches neither branch, and nothing is sent to it.
    if (type === TURNMOSS_CONSTANTS.TURNMOSS_UI_READY && formMetaData?.prefilledData) {
      page?.postMessage(this.getFormattedDataForWebview(formMetaData.prefilledData));
      postBulkEvent(AnalyticsEvents.HYDRATE_TURNMOSS_UI, {
        agentId: this.agentId,
        formId: context?.formType,
        storeId: context?.storeId,
        merchantId: context?.merchantId,
      });
    } else if (type === TURNMOSS_CONSTANTS.TURNMOSS) {
      void this.submitForm(message, this.getFormUserId(), page, context, formMetaData);
    }
  };

  /**
   * Reached only when the service has given a status for this form. Requests that fail and answers
   * without success end earlier in submitForm, so the page hears nothing and can be submitted
   * again.
   */
  submitFormHandler(
    { success }: { success: boolean },
    page: WebPageHandle | null,
    context?: FormContext,
    formMetaData?: FormMetaData,
  ): void {
    page?.postMessage(JSON.stringify({ success }));
    // A refused form is not a filled one; an accepted one stays so, whatever is sent after it.
    this.isFormFilled ||= success;
    asHandler(formMetaData?.onFormSubmitCallback)(success);
    postBulkEvent(AnalyticsEvents.SURVEY_POSTED, {
      agentId: context?.userId || this.agentId,
      storeId: context?.storeId,
      latitude: context?.location?.latitude,
      longitude: context?.location?.longitude,
      vpa: context?.vpa,
      formId: context?.formType,
      merchantId: context?.merchantId,
    });
  }

  /** The page takes the answers as text inside the message's text. */
  getFormattedDataForWebview(prefilledData: unknown): string {
    // Encoded twice: for { a: 1 } the page finds the string '{"a":1}' in userResponse and has to
    // parse it once more.
    return JSON.stringify({
      type: TURNMOSS_CONSTANTS.TURNMOSS_PREFILLED_DATA,
      data: { formData: { userResponse: JSON.stringify(prefilledData) } },
    });
  }

  async getTurnmossFormSubmitPayloadV2(
    items: readonly unknown[],
    userId: string,
    clientId: string,
    context?: FormContext,
    formMetaData?: FormMetaData,
  ): Promise<object> {
    const { formType, merchantId, storeId } = context ?? {};
    // The spreads leave a key out altogether when its value is missing: with a merchantId but no
    // storeId there is no merchant entry at all.
    return {
      feedbackRequests: this.getFeedbackRequests(items, userId, clientId, context),
      clientContext: await DeviceInfo.getKestrumContext(true),
      locationValidation: this.getLocationValidationFlag(formType, formMetaData),
      ...(formType && { formType }),
      ...(merchantId && storeId && { merchant: { merchantId, storeId } }),
    };
  }

  /**
   * Unlike in V2, a missing context is sent as an empty object.
   */
  getTurnmossFormSubmitPayloadV1(
    items: readonly unknown[],
    userId: string,
    clientId: string,
    context: FormContext = {},
  ): object {
    return { feedbackRequests: this.getFeedbackRequests(items, userId, clientId, context) };
  }

  /** Whether the service is to compare the agent's position with the shop's. */
  getLocationValidationFlag(formType?: string, formMetaData?: FormMetaData): boolean {
    const form = ownRecord(readRecord(this.config, 'forms'), formType);
    const workflows = readRecord(form, 'workflows');
    // The form's entry for the workflow wins as a whole. If it exists but lacks
    // locationValidation, the default entry is not asked; that happens only when the workflow has
    // no entry.
    const workflow = ownRecord(workflows, formMetaData?.workflow) ?? ownRecord(workflows, 'default');
    return readFlag(workflow, 'locationValidation');
  }

  getPageTitle(formId: string | undefined, config: FormsConfig): string {
    return readText(ownRecord(readRecord(config, 'forms'), formId), 'title');
  }

  async submitForm(
    message: unknown,
    userId: string,
    page: WebPageHandle | null,
    context?: FormContext,
    formMetaData?: FormMetaData,
  ): Promise<void> {
    // New for each submission. The service files its status under this id, which is how the
    // verdict is found again below.
    const clientId = uuidV4();
    // The settings may arrive while the request is being made.
    const isOnV1 = this.isOnV1();
    let statuses: unknown;
    try {
      const payload = await this.getTurnmossFormSubmitPayload(
        message,
        userId,
        clientId,
        context,
        formMetaData,
        isOnV1,
      );
      const answer = await this.submitTurnmossSurveyData(payload, isOnV1);
      // The service has answered, so this is not an unanswered try. The failure is shown here only
      // if the agent has already left the page.
      if (!readFlag(answer.data, 'success')) {
        if (!this.life.isOpen) toastFailure(answer);
        return;
      }
      statuses = getObjectValue(answer.data, 'data.createFeedbackStatus');
      if (!isRecord(statuses)) {
        // Thrown to share the handling below. Its success is not false, so it counts as an
        // unanswered try: nobody knows whether the form was taken.
        throw answer;
      }
    } catch (error) {
      // A clear refusal needs both signs. Success false with status 400 is one; the same body with
      // 500, or an error without a body, adds to unansweredTries.
      const isRefused = getObjectValue(error, 'data.success') === false && readNumber(error, 'status') < 500;
      if (!isRefused) this.unansweredTries += 1;
      await handleErrorResponse(error);
      return;
    }
    // The request's success says nothing about the form itself: only a 200 under this clientId is
    // acceptance, so 201 or a missing entry counts as refused.
    const success = readNumber(ownRecord(statuses, clientId), 'statusCode') === 200;
    if (success) followUp(this.life);
    else if (!this.life.isOpen) toastFailure();
    this.submitFormHandler({ success }, page, context, formMetaData);
  }

  async getTurnmossFormSubmitPayload(
    message: unknown,
    userId: string,
    clientId: string,
    context?: FormContext,
    formMetaData?: FormMetaData,
    isOnV1 = this.isOnV1(),
  ): Promise<object> {
    // The service takes a list, but one message from the page is one form, so a single clientId is
    // enough.
    const items = [getObjectValue(message, 'data')];
    return isOnV1
      ? this.getTurnmossFormSubmitPayloadV1(items, userId, clientId, context)
      : this.getTurnmossFormSubmitPayloadV2(items, userId, clientId, context, formMetaData);
  }

  /**
   * Payload and address must belong to the same generation. The default reads the settings at the
   * time of the call, so a caller that awaits in between passes the value it started with.
   */
  submitTurnmossSurveyData(payload: object, isOnV1 = this.isOnV1()): Promise<NetworkResponse> {
    return isOnV1
      ? TurnmossContainerApi.submitTurnmossSurveyDataV1(payload)
      : TurnmossContainerApi.submitTurnmossSurveyDataV2(payload);
  }

  private isOnV1(): boolean {
    return readFlag(this.config, 'executeFormWorkflowsOnV1');
  }

  private getFormUserId(): string {
    const { userId, context } = this.props;
    // The inner call offers the context's id in place of the route's, the outer one the agent's in
    // place of both.
    return getSafeUserId(getSafeUserId(userId, context?.userId ?? ''), this.agentId);
  }

  private getFeedbackRequests(
    items: readonly unknown[],
    userId: string,
    clientId: string,
    context: FormContext | undefined,
  ): object[] {
    // The page's response is renamed to userResponse. Fields that the item lacks become undefined
    // and drop out of the JSON.
    return items.map((item) => ({
      campaignId: getObjectValue(item, 'campaignId'),
      clientId,
      context,
      namespace: TURNMOSS_CONSTANTS.TURNMOSS_NAMESPACE,
      partialResponse: getObjectValue(item, 'partialResponse'),
      userId,
      userResponse: getObjectValue(item, 'response'),
      version: 1,
    }));
  }
}
