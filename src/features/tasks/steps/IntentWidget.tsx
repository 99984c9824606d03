/*
 * Shows a task's lead status and opens the form that changes it. The intent found in the task's
 * `taskMetaMap` decides the wording, the analytics event and what the form receives. The widget
 * keeps no state of its own, so a new status appears once its parent passes a task with newer
 * details.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { readText } from '../../../utils/read';
import { WrappingRow } from '../cards/cardStyles';
import { IntentTags } from '../cards/TaskChips';
import { TaskConstants } from '../shared/TaskConstants';
import type { TaskDetails } from '../shared/taskRecords';
import { HeadRow } from './taskStepsStyles';

/** The status of the lead that a task carries, and the way to change it. */
export const IntentWidget = ({ task }: { task: TaskDetails }) => {
  // `dueDate` here is the task's `maxAllowedDateForIntent`, not its field of the same name. Both
  // the event and the form receive it under the shorter name.
  const {
    maxAllowedDateForIntent: dueDate,
    description: desc,
    taskInstanceId,
    taskDefinitionId,
    taskType,
    taskStatus,
    entityMeta: { merchantId, storeId },
  } = task;
  // An empty text becomes undefined, so a lead without a status reaches the form with no intent at
  // all.
  const intent = readText(task.taskMetaMap, 'LEAD_INTENT') || undefined;
  const updateLead = () => {
    postBulkEvent(
      intent
        ? AnalyticsEvents.TASK_DETAIL_CHANGE_INTENT_SELECTED
        : AnalyticsEvents.TASK_DETAIL_ADD_INTENT_SELECTED,
      { dueDate, desc, taskInstanceId },
    );
    // `parentScreen` tells the form which screen it was opened from. The ids, type and status
    // travel along, so the form needs no access to this task.
    NavigationHelper.openAnew(ROUTERS.UpdateLeadFromTask, {
      dueDate,
      desc,
      taskInstanceId,
      taskDefinitionId,
      parentScreen: ROUTERS.TaskSteps,
      intent,
      taskType,
      taskStatus,
      // For the merchant's form. With an `entityId` too, an update would not return to this task.
      entityMeta: { merchantId, storeId },
    });
  };
  return (
    <HeadRow>
      <Flex1>
        <H14PrimaryBoldText>
          {intent ? TaskConstants.EDIT_LEAD_STATUS : TaskConstants.LEAD_STATUS}
        </H14PrimaryBoldText>
        <WrappingRow>
          <H12GreyText>
            {intent ? TaskConstants.CURRENT_LEAD_STATUS : TaskConstants.CAPTURE_MERCHANT_INTEREST}
          </H12GreyText>
          <IntentTags intent={intent} />
        </WrappingRow>
      </Flex1>
      <Button
        type={ButtonTypes.primary}
        height={32}
        text={intent ? TaskConstants.UPDATE_LEAD : TaskConstants.ADD_LEAD_STATUS}
        onPress={updateLead}
      />
    </HeadRow>
  );
};
