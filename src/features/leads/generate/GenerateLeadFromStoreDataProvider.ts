/*
 * Drives the generation of a lead for one store: it keeps the product choice, sends the lead and
 * decides which page follows. The configuration must be loaded first, since it fills the product
 * list and the rescheduling limit; choosing a product then fills the form state that the base
 * class holds. Pressing the button sends a snapshot of the choices through the flavour given at
 * load time. The answer goes to a success or a failure handler, and a task that already exists in
 * the discoverable state also ends on the success page.
 */
import dayjs from 'dayjs';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppServerTime } from '../../../context/AppServerTime';
import { hasFailed } from '../../../errors/getErrorMsg';
import { TaskReminder } from '../../../host/TaskReminder';
import { showLongToast } from '../../../host/toast';
import { holdBack } from '../../../navigation/holdBack';
import { whenBackOn } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { followUp } from '../../../routing/followUp';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { LeadFormProvider } from '../form/LeadFormProvider';
import type { LeadFlavour } from '../form/leadFlavours';
import { isLeadSettingOn } from '../form/leadFlavours';
import type { LeadProductConfig } from '../form/leadRecords';
import { LeadManagementConstants, leadMarker } from '../LeadManagementConstants';
import { LeadManagementRepository, leadError } from '../LeadManagementRepository';

const { ASSIGNED_TASK_ALREADY_PRESENT, DISCOVERABLE_TASK_ALREADY_PRESENT } = LeadManagementConstants;

interface ProductState {
  productList: LeadProductConfig[];
  productSelected?: LeadProductConfig;
  latestFollowUp?: Date;
  showDatePicker: boolean;
}

export class GenerateLeadFromStoreDataProvider extends LeadFormProvider {
  /**
   * Kept apart from the form state of the base class; onProductSelected is where both change
   * together.
   */
  readonly products = new ViewState<ProductState>({ productList: [], showDatePicker: false });
  /**
   * Unset until loadConfig runs, so onButtonClick checks for it before building a payload.
   */
  private flavour?: LeadFlavour;
  /**
   * Stands at 0 until the configuration arrives, and is then the limit for every product.
   */
  private maxAllowedTimeForRescheduleInDays = 0;

  constructor(
    life: ScreenLife,
    private readonly store: StoreIds,
    private readonly entityMeta: unknown,
  ) {
    super(life, {
      intent: AnalyticsEvents.LEAD_GENERATION_INTENT_SELECTED,
      remarks: AnalyticsEvents.LEAD_GENERATION_REMARKS_SELECTED,
      followUp: AnalyticsEvents.LEAD_GENERATION_DATE_AND_TIME_SELECTED,
    });
  }

  /**
   * The display text is the product's identity, so the first match wins if two products share one.
   * A text that matches nothing clears the choice, and with it the intents and the need for a
   * comment. Intent and remark are reset on every call, because they belong to the previous
   * product's list.
   */
  readonly onProductSelected = (value: string | undefined): void => {
    const product = this.products.value.productList.find(({ displayText }) => displayText === value);
    // Counted from the moment of choosing, keeping the time of day: with a limit of 7, choosing on
    // 1 March at 10:00 allows follow-ups until 8 March at 10:00.
    const latest = dayjs(AppServerTime.getAppDate()).add(this.maxAllowedTimeForRescheduleInDays, 'day');
    const { reminderValue } = this.state.value;
    postBulkEvent(AnalyticsEvents.LEAD_GENERATION_PRODUCT_SELECTED, { value: product?.displayText });
    this.products.update({ productSelected: product, latestFollowUp: latest.toDate() });
    // A reminder within the limit survives a change of product, and a later one falls back to 0,
    // meaning none. With a latest time of 8 March, 5 March stays and 10 March is dropped. An unset
    // 0 is a time in 1970 and so stays 0.
    this.state.update({
      reminderValue: latest.isBefore(reminderValue) ? 0 : reminderValue,
      intentList: product?.intents ?? [],
      isCommentCompulsory: product?.commentRequired ?? false,
      selectedIntent: undefined,
      selectedRemarks: '',
    });
  };

  readonly onReminder = (): void => this.products.update({ showDatePicker: true });

  readonly hideDatePicker = (): void => this.products.update({ showDatePicker: false });

  /**
   * The picker hands over a Date, but the form state keeps milliseconds since 1970.
   */
  readonly onConfirmDate = (date: Date): void => {
    this.hideDatePicker();
    this.setReminderValue(date.getTime());
  };

  readonly backHandler = (): void => TrackedNavigationHelper.goNavBack(leadMarker('backHandler'));

  readonly onButtonClick = (): Promise<void> =>
    this.state.oneAtATime('showButtonLoader', async () => {
      const product = this.products.value.productSelected;
      if (!this.flavour || !product) return;
      // A snapshot taken before the request: the reminder set on success must carry the time that
      // was sent, even if the form changes meanwhile.
      const choices = this.state.value;
      let response: NetworkResponse;
      // Building the payload is inside the try as well, so an error there reaches the same failure
      // handler as a rejected request.
      try {
        const lead = this.flavour.getLeadCreationPayload(this.store, product, choices);
        response = await holdBack(this.life, LeadManagementRepository.updateTaskStatus(lead));
      } catch (failure) {
        return this.handleGenerateLeadFailure(failure);
      }
      // An answer can arrive normally and still report a failure, so a resolved request is not yet
      // a success.
      if (hasFailed(response)) return this.handleGenerateLeadFailure(response);
      const taskInstanceId = readText(response.data, 'data.taskInstanceId');
      return this.handleGenerateLeadSuccess(taskInstanceId, product.displayText, choices.reminderValue);
    });

  protected async loadConfig(flavour: LeadFlavour): Promise<void> {
    // Set before the wait. If the load then fails, the product list stays as it was, and without a
    // chosen product the button does nothing.
    this.flavour = flavour;
    const { products, maxAllowedTimeForRescheduleInDays } = await flavour.loadGenerateLeadConfig();
    // The limit must be in place before the products are published, because choosing one computes
    // the latest follow-up from it.
    this.maxAllowedTimeForRescheduleInDays = maxAllowedTimeForRescheduleInDays;
    this.products.update({ productList: products });
  }

  protected leaveAfterFailedLoad(): void {
    wayOut(this.life, ROUTERS.StoreDetail, { meta: leadMarker('loadGenerateLeadConfig') });
  }

  /**
   * A new lead needs a product with a non-empty display text, a remark and a follow-up time above
   * 0.
   */
  protected isComplete(): boolean {
    const { selectedRemarks, reminderValue } = this.state.value;
    return Boolean(this.products.value.productSelected?.displayText && selectedRemarks && reminderValue > 0);
  }

  private async handleGenerateLeadSuccess(
    taskInstanceId: string,
    productLine: string,
    time: number,
  ): Promise<void> {
    postBulkEvent(AnalyticsEvents.LEAD_GENERATION_SUCCESS_PAGE);
    // Without an instance id there is nothing to tie a reminder to, so the setting is not even
    // asked for. The success page waits for this check but is shown whatever it says.
    if (taskInstanceId && (await isLeadSettingOn('enableTaskReminderLocalNotification'))) {
      TaskReminder.updateReminder(taskInstanceId, productLine, '', time);
    }
    this.showSuccess(taskInstanceId, 'Success');
  }

  /**
   * Takes either a thrown error or an answer that reports failure; leadError draws a code and a
   * message from both.
   */
  private async handleGenerateLeadFailure(failure: unknown): Promise<void> {
    const { code, message } = await leadError(failure);
    // The lead's task already exists and can be found, so the agent sees the success page for that
    // existing task. Its id comes from the error's context, not from the place a normal answer has
    // it. No reminder is set on this path.
    if (code === DISCOVERABLE_TASK_ALREADY_PRESENT) {
      this.showSuccess(readText(failure, 'data.context.taskInstanceId'), code);
      postBulkEvent(AnalyticsEvents.LEAD_GENERATION_FAILURE_PAGE_AVAILABLE_STATE_TASK_EXISTS);
      return;
    }
    // A closure, because whenBackOn decides whether the page or the toast is used. The toast falls
    // back to a general text when the message is empty.
    const showFailure = () =>
      TrackedNavigationHelper.navigate(
        ROUTERS.GenerateLeadFailure,
        { message, errorCode: code, entityMeta: this.entityMeta },
        leadMarker('onGenerateLead=>failure'),
      );
    // An agent who has left believes that the lead went out.
    whenBackOn(this.life, showFailure, [], () => showLongToast(message || AppConstants.SOMETHING_WENT_WRONG));
    // Adds an event for this code; the page shown is the same as for other failures.
    if (code === ASSIGNED_TASK_ALREADY_PRESENT) {
      postBulkEvent(AnalyticsEvents.LEAD_GENERATION_FAILURE_PAGE_ASSIGNED_STATE_TASK_EXISTS);
    }
  }

  /**
   * Shared by a new lead and an already discoverable one; the outcome goes only into the
   * navigation marker, to tell the two apart.
   */
  private showSuccess(taskInstanceId: string, outcome: string): void {
    const showPage = () =>
      TrackedNavigationHelper.goToPage(
        ROUTERS.GenerateLeadSuccess,
        { taskInstanceId, entityMeta: this.entityMeta },
        leadMarker(`onGenerateLead=>${outcome}`),
      );
    followUp(this.life, showPage, LeadManagementConstants.LEAD_GENERATED_SUCCESSFULLY);
  }
}
