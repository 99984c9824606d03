import { postBulkEvent } from '../../../analytics/postEvent';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { ViewState } from '../../../utils/ViewState';
import { leadErrorMessage } from '../LeadManagementRepository';
import type { LeadFlavour } from './leadFlavours';
import { chooseLeadFlavour } from './leadFlavours';
import type { LeadChoices, LeadIntentConfig } from './leadRecords';

export interface LeadFormState extends LeadChoices {
  /** The flavour is chosen. */
  isReady: boolean;
  showButtonLoader: boolean;
  intentList: LeadIntentConfig[];
  isCommentCompulsory: boolean;
  editCommentEnabled: boolean;
  /** The merchant's form that an intent has asked for, until it is submitted. */
  dueFormType?: string;
}

interface ChoiceEvents {
  intent: string;
  remarks: string;
  followUp: string;
}

/** What raising and updating a lead have in common: intent, remark, follow-up, comment and the merchant's form. */
export abstract class LeadFormProvider {
  readonly state = new ViewState<LeadFormState>({
    isReady: false,
    showButtonLoader: false,
    intentList: [],
    selectedRemarks: '',
    reminderValue: 0,
    isCommentCompulsory: false,
    newComment: '',
    editCommentEnabled: true,
  });

  protected constructor(
    protected readonly life: ScreenLife,
    private readonly events: ChoiceEvents,
  ) {}

  protected abstract loadConfig(flavour: LeadFlavour): Promise<void>;

  protected abstract leaveAfterFailedLoad(): void;

  /** Whether the chosen intent has all that it needs. */
  protected abstract isComplete(intent: LeadIntentConfig): boolean;

  load(): Promise<void> {
    return this.state.oneAtATime('showButtonLoader', async () => {
      const flavour = await chooseLeadFlavour();
      this.state.update({ isReady: true });
      try {
        await this.loadConfig(flavour);
      } catch (failure) {
        const message = await leadErrorMessage(failure);
        this.leaveAfterFailedLoad();
        showLongToast(message);
      }
    });
  }

  readonly handleSubmitIntent = (code: string): void => {
    const { intentList, dueFormType, selectedIntent: before } = this.state.value;
    const selectedIntent = intentList.find(({ intent }) => intent === code);
    const asksForForm = selectedIntent !== before && selectedIntent?.showMerchantFormFeatureV2;
    this.state.update({
      selectedIntent,
      selectedRemarks: '',
      // Once asked for, the form stays due under every other intent too.
      dueFormType: asksForForm ? selectedIntent.merchantFormTypeValue : dueFormType,
    });
    postBulkEvent(this.events.intent, { value: code });
  };

  readonly onRemarksSelected = (value: string | undefined): void => {
    const selectedRemarks = this.state.value.selectedIntent?.remarks.find((remark) => remark === value) ?? '';
    this.state.update({ selectedRemarks });
    postBulkEvent(this.events.remarks, { value });
  };

  readonly setReminderValue = (reminderValue: number): void => {
    this.state.update({ reminderValue });
    postBulkEvent(this.events.followUp, { formattedDate: reminderValue });
  };

  readonly setNewComment = (newComment: string): void => this.state.update({ newComment });

  readonly setEditCommentEnabled = (editCommentEnabled: boolean): void =>
    this.state.update({ editCommentEnabled });

  readonly onFormSubmit = (success: boolean): void => {
    if (success) this.state.update({ dueFormType: undefined });
  };

  checkButtonDisabled(): boolean {
    const { selectedIntent, isCommentCompulsory, newComment, editCommentEnabled, dueFormType } =
      this.state.value;
    return (
      !selectedIntent?.intent ||
      !this.isComplete(selectedIntent) ||
      (isCommentCompulsory && (!newComment || editCommentEnabled)) ||
      (dueFormType !== undefined && !selectedIntent.enableLeadSubmitWithoutMerchantForm)
    );
  }
}
