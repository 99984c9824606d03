/*
 * Holds the state of the plan step and makes its requests. Choosing a variant creates a workflow
 * for it, then fetches its languages and its plans side by side; proceeding sends the chosen plan,
 * asks for the payment options and opens the next step. The order ids pass through the shared
 * store, and each answer is checked against the newest choice before it touches the state.
 * Checkout requests go through one helper that posts an event before and after them.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import {
  PAYMENT_OPTIONS,
  PRICING_SUGGESTIONS_TYPE,
  SERVICES,
} from '../../../../packages/checkout/shared/checkoutConstants';
import { describeFailure } from '../../../../packages/shared/packageHost';
import { getObjectValue } from '../../../../utils/object';
import { readList, readRecord, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { CollectionFrameworkRepository } from '../../../shared/CollectionFrameworkRepository';
import { answerOf } from '../../../shared/DeviceAnswer';
import { watchRiskContext } from '../../../shared/watchRiskContext';
import { TQ_ORDER_CREATE_STEPS } from '../../core/FlowToActionMap';
import { CatalogueProductType, DeviceType, EntityType } from '../../core/SbOrderConstants';
import type { ServiceAction } from '../../core/ServiceAction';
import { actionMessage, readFirstAction } from '../../core/ServiceAction';
import { SESSION_EXPIRED, TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import type { CheckoutOutcome } from '../SbOCDataProvider';
import { BU_ENTITY_ID, DYNAMIC_QR, ORDER_FAILURE, SbOCDataProvider } from '../SbOCDataProvider';
import { SbOCDataSource } from '../SbOCNetworkHelper';
import type { OrderLanguage, OrderPlan, OrderVariant } from './catalogueTransforms';
import {
  catalogueDataTransform,
  catalogueLanguageTransform,
  transformSubscriptionData,
} from './catalogueTransforms';
import { SbOCPlanRequestBuilder } from './SbOCPlanRequestBuilder';

/**
 * The lists and choices below the variant belong to that variant alone and are reset together
 * through NO_OFFER.
 */
interface OrderPlanState {
  variants: OrderVariant[];
  /** The chosen one's title. */
  variant: string;
  languages: OrderLanguage[];
  language: OrderLanguage | undefined;
  /** The variant has none at all. A choice that is merely open doesn't hold up the order. */
  lacksLanguage: boolean;
  plans: OrderPlan[];
  planId: string;
  isLoading: boolean;
  isSavingLanguage: boolean;
  isProceeding: boolean;
}

/** What depends on the variant. */
const NO_OFFER = {
  languages: [],
  language: undefined,
  lacksLanguage: false,
  plans: [],
  planId: '',
  isSavingLanguage: false,
};

const CATALOGUE_FAILURE = 'fetchLanguages=>failure';

/** True while the choice of a variant is the newest one, and the screen is open. */
type IsChosen = () => boolean;

export class SbOCPlanDetailsDataProviderrImpl extends SbOCDataProvider {
  readonly state = new ViewState<OrderPlanState>({
    variants: [],
    variant: '',
    ...NO_OFFER,
    isLoading: false,
    isProceeding: false,
  });
  private readonly riskContext = watchRiskContext(this.life);
  /**
   * Kept as a field because a language is chosen later than its variant: onLanguageSelect must
   * judge its answer by the choice that was current when it began.
   */
  private isChosen: IsChosen = () => false;

  readonly fetchVariants = async (): Promise<void> => {
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_FETCH_VARIANTS_CALLED);
    const { products, success, errorMsg } = await this.fetchCatalogue(
      SbOCPlanRequestBuilder.getCatalogueProductFetchPayload(
        this.merchantId,
        this.storeId,
        DeviceType.dazezadi,
      ),
    );
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_FETCH_VARIANTS_RESOLVED, {
      success: products.length > 0,
      errorMsg,
    });
    // A product for which no title can be found is dropped, since the title is also the value by
    // which updateVariant looks it up.
    this.state.update({ variants: products.map(catalogueDataTransform).filter(({ value }) => value) });
    if (!success) this.moves.showError(CATALOGUE_FAILURE, { body: errorMsg });
  };

  /** Each choice has a checkout of its own: nothing of the last one, or of another flow, may reach the order. */
  readonly updateVariant = async (title: string): Promise<void> => {
    const { variants, isProceeding } = this.state.value;
    const variant = variants.find(({ value }) => value === title);
    // While an order proceeds, the variant must stay, because selectPlan has already read the ids
    // and the plan that belong to it.
    if (!variant || isProceeding) return;
    // Taking a new token ends the previous one, so answers still on their way for an earlier
    // variant are ignored from here on.
    const isChosen = this.life.newest('variant');
    this.isChosen = isChosen;
    this.store.setTQVariant(variant.deviceBaseVariantType ?? '');
    // Cleared before the first await. If the workflow or the prices then fail, no id of an earlier
    // checkout is left to be ordered with.
    this.keepOrderIds('', '');
    this.state.update({ variant: title, ...NO_OFFER, isLoading: true });

    // The workflow must come first: the pricing request sends its id, and so does a language
    // choice. The two fetches don't need each other and run together.
    if (await this.serviceInit(variant, isChosen))
      await Promise.all([
        this.fetchLanguages(variant, isChosen),
        this.fetchEligibilePlans(variant, isChosen),
      ]);
    // An overtaken run leaves the flag alone, as it now belongs to the newer choice, which may
    // still be loading.
    if (isChosen()) this.state.update({ isLoading: false });
  };

  /** One at a time, so that the service ends with the language that the screen shows. */
  readonly onLanguageSelect = async (language: OrderLanguage | undefined): Promise<void> => {
    const { isSavingLanguage, isProceeding } = this.state.value;
    if (!language || isSavingLanguage || isProceeding) return;
    const { isChosen } = this;
    const workFlowType = TQ_WORK_FLOWS.ORDER_CREATE;
    const context = { type: 'LANGUAGE', languageType: language.lang, langVersion: language.langVersion };
    // The language shows at once, before the service has taken it; the saving flag keeps the
    // button busy meanwhile.
    this.state.update({ language, isSavingLanguage: true });
    postBulkEvent(AnalyticsEvents.TQ_ORDER_CREATE_UPDATE_CONTEXT_CALLED, { workFlowType });

    const { success, errorMsg } = await answerOf(
      SbOCDataSource.validateLanguage({ flowId: this.workflowId, context }),
    );
    postBulkEvent(AnalyticsEvents.TQ_ORDER_CREATE_UPDATE_CONTEXT_RESOLVED, {
      workFlowType,
      success,
      errorMsg,
    });
    // Nothing to tidy up here: updateVariant has already reset the language and its saving flag
    // for the new variant.
    if (!isChosen()) return;
    // After a refusal the field becomes empty and does not fall back to an earlier language, so
    // the screen never claims one that failed.
    this.state.update({ language: success ? language : undefined, isSavingLanguage: false });
    if (!success) this.handleError(errorMsg);
  };

  /**
   * Changes only the screen and posts an event. The checkout learns of the plan in selectPlan.
   */
  readonly choosePlan = (planId: string): void => {
    if (this.state.value.isProceeding) return;
    this.state.update({ planId });
    postBulkEvent(AnalyticsEvents.SB_SETUPFEES_SELECTED_PLAN, {
      MID: this.merchantId,
      SID: this.storeId,
      selectedPlan: planId,
    });
  };

  readonly selectPlan = () =>
    this.state.oneAtATime('isProceeding', async () => {
      const { plans, planId } = this.state.value;
      const { workflowId: workFlowId } = this;
      // Read once before any request, so that the selection and the payment options concern the
      // same checkout.
      const order = {
        entity: this.entity,
        fulfilmentReferenceId: this.store.getStatusFulfilmentId(),
        orderReferenceId: this.store.getOrderReferenceId(),
        serviceRequestId: workFlowId,
        buEntityId: BU_ENTITY_ID,
      };
      // The suggestion goes back whole, as the pricing call gave it, and not just its id.
      const selectedSuggestion = {
        suggestion: plans.find(({ value }) => value === planId)?.suggestion,
        type: PRICING_SUGGESTIONS_TYPE.BUNDLED,
      };
      // Passed on as a promise, so the first event is posted at once, without waiting for the risk
      // context.
      const payload = this.riskContext().then((clientContext) => ({
        ...order,
        selectedSuggestion,
        clientContext,
      }));
      // Any answer without a failure counts as a success here. Whether the plan was really taken
      // shows in the payment options that follow.
      const selection = await this.call(SERVICES.SELECT_PRICING_PLAN, payload, workFlowId, () => ({
        success: true,
      }));
      // The agent may have left meanwhile. Then neither an error nor the payment options are
      // wanted.
      if (!this.life.isOpen) return;
      if (selection.failure) return this.handleErrorCode(selection.failure);
      await this.onSelectPlanSuccess(order);
    });

  /**
   * Opens the next step only when the answer names a selectedSuggestion; an answer without one is
   * an error, even though the call itself succeeded.
   */
  private async onSelectPlanSuccess(order: { fulfilmentReferenceId: string }): Promise<void> {
    const resultOf = (body: unknown) => ({
      success: Boolean(getObjectValue(body, 'selectedSuggestion')),
      errorMsg: readText(body, 'errorMsg'),
    });
    const payload = { ...order, paymentOptions: [DYNAMIC_QR, PAYMENT_OPTIONS.MANDATE] };
    const { body, failure } = await this.call(
      SERVICES.PAYMENT_OPTIONS,
      payload,
      order.fulfilmentReferenceId,
      resultOf,
    );
    const { success, errorMsg } = resultOf(body);
    if (failure) this.handleErrorCode(failure);
    else if (success) this.openStepAfter(TQ_ORDER_CREATE_STEPS.SbOCPlanDetails);
    else this.handleError(errorMsg);
  }

  /** True when the variant has its workflow. */
  private async serviceInit(variant: OrderVariant, isChosen: IsChosen): Promise<boolean> {
    const { merchantId, storeId } = this;
    CollectionFrameworkRepository.createCollectionFrameworkInstance({
      entityId: merchantId,
      storeId,
      entityType: EntityType.MERCHANT,
      productType: DeviceType.dazezadi,
      paymentSupportHandler: [DYNAMIC_QR],
      additionalContext: { deviceType: DeviceType.dazezadi },
      // Reports an expired session only, and only for the variant still chosen. Other failures
      // reach the agent through the outcome of the call they belong to.
      collectionFrameWorkErrorHandler: (error) => {
        const { code, message } = describeFailure(error);
        if (code === SESSION_EXPIRED && isChosen()) this.handleErrorCode({ errorCode: code, message });
      },
    });
    const payload = SbOCPlanRequestBuilder.getWorkFlowIdReqPayload(variant, merchantId, storeId);
    const { body, failure, isRejected } = await this.call(
      SERVICES.CREATE_SERVICE,
      payload,
      undefined,
      (answer) => ({
        success: !readFirstAction(readRecord(answer, 'data')) && readText(answer, 'data.workflowId') !== '',
        workFlowId: readText(answer, 'data.workflowId'),
      }),
    );
    // Must come before the workflow is stored, or a late answer would replace the workflow of a
    // newer variant.
    if (!isChosen()) return false;

    const data = readRecord(body, 'data');
    // An answer can arrive in order and still refuse through its first action, so that is looked
    // at before the failure. With the action { errorCode: 'ODD', message: 'Not in this town' } the
    // refusal is that action, and its message is shown.
    const refusal = (!isRejected && readFirstAction(data)) || failure;
    // An answer of {} has no refusal and no workflowId: the result is false, and handleError gets
    // no text, which shows the general message.
    const hasWorkflow = !refusal && readText(data, 'workflowId') !== '';
    if (hasWorkflow) this.controller.setWorkFlowDetails(data);
    else if (!refusal) this.handleError(undefined);
    else if (refusal.errorCode || failure) this.handleErrorCode(refusal);
    return hasWorkflow;
  }

  private async fetchLanguages(variant: OrderVariant, isChosen: IsChosen): Promise<void> {
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_FETCH_LANGUAGE_CALLED);
    const { products, errorMsg = '' } = await this.fetchCatalogue(
      SbOCPlanRequestBuilder.getCatalogueLanguagePayloadWith(this.merchantId, this.storeId, variant),
    );
    // Also true when the request failed, because fetchCatalogue then gives an empty list.
    const lacksLanguage = products.length === 0;
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_FETCH_LANGUAGE_RESOLVED, { success: !lacksLanguage, errorMsg });
    if (!isChosen()) return;

    const languages = products.map(catalogueLanguageTransform);
    this.state.update({ languages, lacksLanguage });
    if (lacksLanguage) this.moves.showError(CATALOGUE_FAILURE, { body: errorMsg });
    else if (languages.length === 1) await this.onLanguageSelect(languages[0]);
  }

  /**
   * Fetches the plans for the variant's product under the workflow just created, and stores the
   * ids that selectPlan will send.
   */
  private async fetchEligibilePlans({ productId }: OrderVariant, isChosen: IsChosen): Promise<void> {
    const payload = {
      entity: this.entity,
      productId,
      productCategory: CatalogueProductType.DEVICE,
      buEntityId: BU_ENTITY_ID,
      productType: 'DAZEZADI',
      referenceId: this.workflowId,
    };
    // Without that id no plan can be ordered.
    const plansOf = (body: unknown) =>
      readText(body, 'fulfilmentReferenceId')
        ? Object.values(readRecord(body, 'bundledSuggestions')).map(transformSubscriptionData)
        : [];
    const { body, failure } = await this.call(
      SERVICES.PRICING_PLAN_SUGGESTIONS,
      payload,
      this.workflowId,
      (answer) => ({
        success: plansOf(answer).length > 0,
      }),
    );
    if (!isChosen()) return;
    if (failure) return this.handleErrorCode(failure);

    const plans = plansOf(body);
    if (plans.length === 0) {
      // Without a variant the button stays locked, and the agent has to choose again.
      this.state.update({ variant: '' });
      return this.handleError('No Plans available');
    }
    // Stored before the plans appear, so no plan can be chosen while its ids are missing. An
    // overtaken answer has returned above and can't overwrite them.
    this.keepOrderIds(readText(body, 'fulfilmentReferenceId'), readText(body, 'orderReferenceId'));
    this.state.update({ plans });
  }

  private keepOrderIds(fulfilmentReferenceId: string, orderReferenceId: string): void {
    this.store.setStatusFulfilmentId(fulfilmentReferenceId);
    this.store.setOrderReferenceId(orderReferenceId);
  }

  /**
   * Turns a failure into an empty list, so callers can count products without looking at success
   * first.
   */
  private async fetchCatalogue(body: object) {
    const { success, data, errorMsg } = await answerOf(SbOCDataSource.getCatalogueOptions(body));
    return { success, errorMsg, products: success ? readList(data, 'products') : [] };
  }

  /** A checkout's call between its two events; `describe` gives the fields that tell of an answer. */
  private async call(
    service: string,
    payload: object | Promise<object>,
    workFlowId: string | undefined,
    describe: (body: unknown) => object,
  ): Promise<CheckoutOutcome> {
    // The id serves the events only and is not added to the request. When it is undefined, as
    // before a workflow exists, the key is left out altogether.
    const fields = { service, ...(workFlowId !== undefined && { workFlowId }) };
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_COLLECTION_EXEC_CALLED, fields);
    const outcome = await this.execute(service, payload);
    const { body, failure } = outcome;
    // With a failure, describe is not called, so it may take for granted that it reads an answer.
    this.post(AnalyticsEvents.TQ_ORDER_CREATE_COLLECTION_EXEC_RESOLVED, {
      ...fields,
      ...(failure ? { success: false, code: failure.errorCode, errorMsg: failure.message } : describe(body)),
    });
    return outcome;
  }

  /**
   * Without a body the error sheet falls back on its general text.
   */
  private handleError(body: string | undefined): void {
    this.moves.showError(ORDER_FAILURE, { body, trackedAs: 'navigate' });
  }

  private handleErrorCode(failure: ServiceAction): void {
    this.handleError(actionMessage(failure));
  }
}
