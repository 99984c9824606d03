/*
 * Holds the choices made for one lead task, sends them as an update and decides where the agent
 * goes afterwards. A press on the button takes a snapshot of the state, sends it through `send`,
 * and on success sets the local reminder, tells the opener to refresh and leaves the screen. On
 * failure the form stays as it was, so the same choices can be sent again. `sent` outlives a
 * press, and that is how a repeated request is recognised.
 */
import dayjs from 'dayjs';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppServerTime } from '../../../context/AppServerTime';
import { askAgent } from '../../../device/askAgent';
import { errorHandler } from '../../../errors/errorHandler';
import { TaskReminder } from '../../../host/TaskReminder';
import { showLongToast } from '../../../host/toast';
import { holdBack } from '../../../navigation/holdBack';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { OnceOnly } from '../../../net/OnceOnly';
import type { RestResult } from '../../../net/types';
import { followUp } from '../../../routing/followUp';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { readFlag, readText } from '../../../utils/read';
import { PointAndTaskDataSource } from '../../tasks/shared/PointAndTaskDataSource';
import { readComments } from '../../tasks/shared/readTaskRecords';
import { LeadFormProvider } from '../form/LeadFormProvider';
import type { LeadFlavour } from '../form/leadFlavours';
import { isLeadSettingOn } from '../form/leadFlavours';
import type { LeadIntentConfig } from '../form/leadRecords';
import { commentField, metaEntries } from '../form/leadRecords';
import { LeadManagementConstants, leadMarker } from '../LeadManagementConstants';
import { LeadManagementRepository, leadErrorMessage } from '../LeadManagementRepository';

const { LEAD_EXIT_ALERT, MAX_ALLOWED_TIME_FOR_RESCHEDULE_IN_DAYS } = LeadManagementConstants;

/**
 * Tolerance when a comment's creation time is compared with the time of sending. For an update
 * first sent at 10:00:00, a comment created after 09:59:00 can still be its own.
 */
const CLOCKS_DIFFER_BY_MS = 60_000;

export interface LeadTask {
  taskInstanceId: string;
  taskDefinitionId: string;
  taskType: string;
  taskStatus: string;
  desc: string;
  /** The latest follow-up time; 0 = none. */
  dueDate: number;
  parentScreen?: string;
  entityMeta: unknown;
  updateRefreshNeeded?: (isNeeded: boolean) => void;
}

export class UpdateLeadFromTaskDataProvider extends LeadFormProvider {
  /**
   * The latest distinct request: its JSON text, the time it was first tried and the guard that
   * sends it. It is replaced only when the request changes, so `since` stays at the first try.
   */
  private sent?: { key: string; since: number; update: OnceOnly };
  /**
   * Taken once, when the provider is built. `onReminder` reads the clock again for its own
   * comparison.
   */
  private readonly serverTime = AppServerTime.getAppDate().getTime();

  constructor(
    life: ScreenLife,
    private readonly task: LeadTask,
  ) {
    super(life, {
      intent: AnalyticsEvents.CHANGE_INTENT_PAGE_INTENT_SELECTED,
      remarks: AnalyticsEvents.CHANGE_INTENT_PAGE_REMARKS_SELECTED,
      followUp: AnalyticsEvents.CHANGE_INTENT_PAGE_DATE_AND_TIME_SELECTED,
    });
  }

  /**
   * Offers the task's own due date while that lies ahead, otherwise now plus the allowed number of
   * days. A `dueDate` of 0 means none and falls in 1970, so it takes the second way without a
   * check of its own.
   */
  readonly onReminder = (): void => {
    const now = dayjs(AppServerTime.getAppDate());
    const { desc, dueDate } = this.task;
    TrackedNavigationHelper.navigate(
      ROUTERS.ReminderModal,
      {
        shopName: desc,
        serverTime: this.serverTime,
        dueDate: now.isAfter(dueDate)
          ? now.add(MAX_ALLOWED_TIME_FOR_RESCHEDULE_IN_DAYS, 'day').valueOf()
          : dueDate,
        onSave: this.setReminderValue,
        onDelete: () => {},
      },
      leadMarker('onReminder'),
    );
  };

  /**
   * The work runs under the `showButtonLoader` flag, which `onBackHandler` also reads to tell that
   * an update is under way.
   */
  readonly onButtonClick = (): Promise<void> =>
    this.state.oneAtATime('showButtonLoader', async () => {
      // Read once, before any await. The event, the request and the reminder set after success all
      // use this same snapshot, even if the state changes meanwhile.
      const choices = this.state.value;
      const { taskInstanceId, taskDefinitionId, parentScreen, taskStatus } = this.task;
      const update = { taskInstanceId, rescheduleAt: choices.reminderValue, parentScreen };
      postBulkEvent(AnalyticsEvents.UPDATE_LEAD_CLICKED, {
        ...update,
        taskDefinitionId,
        taskStatus,
        commentContent: choices.newComment,
        leadIntent: choices.selectedIntent?.intent,
        leadRemarks: choices.selectedRemarks,
      });
      const request = { ...update, userTaskCreationMeta: metaEntries(choices), ...commentField(choices) };
      const result = await holdBack(this.life, this.send(request, choices.newComment));
      // The answer's own `success` flag decides. A failed request does not throw here, because
      // `send` hands its error to `errorHandler` and the outcome comes back as a result.
      if (!readFlag(result.data, 'success')) {
        showLongToast(await leadErrorMessage(result));
        return;
      }
      this.handleOnUpdateLeadMetaSuccess(update.rescheduleAt);
    });

  /**
   * Leaves at once when nothing has been entered: no intent, no remarks, a reminder of 0 and an
   * empty comment. Otherwise it asks first, and only the primary button leaves.
   */
  readonly onBackHandler = (): void => {
    const { selectedIntent, selectedRemarks, reminderValue, newComment, showButtonLoader } = this.state.value;
    const navigateGoBack = () =>
      wayOut(this.life, undefined, { meta: leadMarker('navigateGoBack'), backAction: 'goNavBack' });
    // The question would say that UPDATE has not been pressed.
    if (showButtonLoader || (!selectedIntent && !selectedRemarks && !reminderValue && !newComment)) {
      navigateGoBack();
      return;
    }
    askAgent({
      heading: LEAD_EXIT_ALERT.TITLE,
      primaryMsg: LEAD_EXIT_ALERT.MESSAGE,
      primaryBtnTxt: LEAD_EXIT_ALERT.BTN_PRIMARY,
      secondaryBtnTxt: LEAD_EXIT_ALERT.BTN_SECONDARY,
      showSecondaryBtn: true,
      onPrimaryBtnClick: navigateGoBack,
    });
  };

  protected async loadConfig(flavour: LeadFlavour): Promise<void> {
    const { intents, commentRequired } = await flavour.loadUpdateLeadConfig(this.task);
    // A filled `intentList` is also what makes the form replace its loader with the fields.
    this.state.update({ intentList: intents, isCommentCompulsory: commentRequired });
  }

  protected leaveAfterFailedLoad(): void {
    wayOut(this.life, this.task.parentScreen, { meta: leadMarker('loadLeadManagementConfig=>failure') });
  }

  /**
   * Asks only for what the intent shows. With `showRescheduleDate` set and `showRemarks` not, a
   * `reminderValue` of 0 is incomplete and any later time is complete, whatever the remarks are.
   */
  protected isComplete({ showRescheduleDate, showRemarks }: LeadIntentConfig): boolean {
    const { reminderValue, selectedRemarks } = this.state.value;
    return (!showRescheduleDate || reminderValue > 0) && (!showRemarks || selectedRemarks !== '');
  }

  /** The comment tells whether an update whose answer was lost has been made: sent again, it would stand there twice. */
  private send(request: object, comment: string): Promise<RestResult> {
    // The text covers the reminder time, the lead entries and the comment, so a change in one of
    // them gives another key.
    const key = JSON.stringify(request);
    // Other choices are another update.
    if (this.sent?.key !== key)
      this.sent = { key, since: AppServerTime.getAppDate().getTime(), update: new OnceOnly() };
    const { since, update } = this.sent;
    return update.send(
      () => LeadManagementRepository.leadUpdateRequest(request).catch(errorHandler),
      async () => {
        const { data } = await PointAndTaskDataSource.fetchComments(this.task.taskInstanceId);
        // Text alone would also match an older comment with the same words, so the creation time
        // has to fit as well.
        return readComments(data).some(
          ({ content, createdAt }) => content === comment && createdAt > since - CLOCKS_DIFFER_BY_MS,
        );
      },
    );
  }

  /**
   * The opener is told to refresh before the screen is left. The toast and the departure wait
   * inside `goOn`, which is handed to `followUp` together with this screen's life.
   */
  private handleOnUpdateLeadMetaSuccess(rescheduleAt: number): void {
    // Not awaited: the settings lookup for the reminder must not hold up leaving.
    void this.handleTaskReminder(rescheduleAt);
    this.task.updateRefreshNeeded?.(true);
    const { LEAD_STATUS_UPDATED } = LeadManagementConstants;
    const goOn = () => {
      showLongToast(LEAD_STATUS_UPDATED);
      this.leaveUpdated();
    };
    followUp(this.life, goOn, LEAD_STATUS_UPDATED);
  }

  private leaveUpdated(): void {
    const { taskInstanceId, entityMeta, parentScreen } = this.task;
    const meta = leadMarker('onUpdateLeadMeta=>success');
    // An `entityId` comes before `parentScreen`: with both present the success screen is opened.
    // Without either, the last branch simply goes back.
    if (readText(entityMeta, 'entityId')) {
      // In the form's place: left beneath, it would take the next lead's update for this task's.
      TrackedNavigationHelper.goToPage(ROUTERS.UpdateLeadSuccess, { taskInstanceId, entityMeta }, meta);
    } else if (parentScreen) {
      wayOut(this.life, parentScreen, {
        params: { refreshLastPage: AppServerTime.getAppDate().getTime() },
        meta,
      });
    } else {
      wayOut(this.life, undefined, {
        meta: leadMarker('onUpdateLeadMeta=>failure'),
        backAction: 'goNavBack',
      });
    }
  }

  /**
   * A time of 0 removes the task's reminder whatever the setting says. Only setting a reminder
   * depends on the setting being on.
   */
  private async handleTaskReminder(rescheduleAt: number): Promise<void> {
    const { taskInstanceId, desc, taskStatus } = this.task;
    if (!rescheduleAt) {
      TaskReminder.removeReminder(taskInstanceId);
    } else if (await isLeadSettingOn('enableTaskReminderLocalNotification')) {
      TaskReminder.updateReminder(taskInstanceId, desc, taskStatus, rescheduleAt);
    }
  }
}
