/*
 * Turns loosely typed screen props into a `LeadTask` and draws the form that updates a lead from
 * that task. `readTask` does the conversion, the exported component keys the form by task, and the
 * form builds one provider that holds the choices, loads the intents and sends the update. The
 * fields read the provider's state and report back to it, so this component keeps no state of its
 * own. Which sections appear depends on the intent chosen.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { asHandler } from '../../../screens/common/shared/asHandler';
import { DisableView } from '../../../uikit/layout/DisableView';
import { Loader } from '../../../uikit/status/Loader';
import { readNumber, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { LeadFormPage } from '../form/LeadFormPage';
import { CommentField, FollowUpField, IntentGrid, RemarksField } from '../form/leadFields';
import { LeadBody } from '../form/leadStyles';
import { LEAD_MANAGEMENT_TEST_IDS, LeadManagementConstants } from '../LeadManagementConstants';
import { RecentComments } from './RecentComments';
import type { LeadTask } from './UpdateLeadFromTaskDataProvider';
import { UpdateLeadFromTaskDataProvider } from './UpdateLeadFromTaskDataProvider';

const Texts = LeadManagementConstants;

/**
 * The data fields arrive unchecked, hence `unknown`. `readTask` turns them into the types that the
 * provider works with.
 */
interface UpdateLeadFromTaskProps {
  taskInstanceId?: unknown;
  taskDefinitionId?: unknown;
  parentScreen?: unknown;
  desc?: unknown;
  /** The lead's present status: it only chooses the title. */
  intent?: unknown;
  taskType?: unknown;
  taskStatus?: unknown;
  dueDate?: unknown;
  entityMeta?: unknown;
  updateRefreshNeeded?: (isNeeded: boolean) => void;
}

/**
 * An empty `parentScreen` becomes undefined, which the provider treats as having no screen to
 * return to. A missing `entityMeta` gets empty ids and no `entityId`, so a successful update then
 * leaves by `parentScreen` or by going back, not through the success screen.
 */
const readTask = (props: UpdateLeadFromTaskProps): LeadTask => ({
  taskInstanceId: readText(props, 'taskInstanceId'),
  taskDefinitionId: readText(props, 'taskDefinitionId'),
  parentScreen: readText(props, 'parentScreen') || undefined,
  desc: readText(props, 'desc'),
  taskType: readText(props, 'taskType'),
  taskStatus: readText(props, 'taskStatus'),
  dueDate: readNumber(props, 'dueDate'),
  entityMeta: props.entityMeta ?? { merchantId: '', storeId: '' },
  updateRefreshNeeded: asHandler(props.updateRefreshNeeded),
});

const UpdateLeadForm = ({ task, intent }: { task: LeadTask; intent: string }) => {
  const { taskInstanceId, taskDefinitionId, parentScreen, desc, taskType, dueDate, entityMeta } = task;
  const provider = useDataProvider((life) => new UpdateLeadFromTaskDataProvider(life, task));
  const form = useObservable(provider.state);
  useOnTopBackHandler(provider.onBackHandler);
  // The record of this screen is text, so it holds only plain values: the callback is left out,
  // and JSON.stringify drops `parentScreen` when it is undefined.
  useScreenTransition({
    meta: JSON.stringify({
      taskInstanceId,
      taskDefinitionId,
      parentScreen,
      desc,
      intent,
      taskType,
      dueDate,
      entityMeta,
    }),
    workFlowType: Texts.CHANGE_LEAD,
    taskInstanceId,
  });
  // Fetches the intents. Until they are in the state `intentList` is empty, and the loader stands
  // where the fields will be.
  useEffect(() => void provider.load(), [provider]);

  // Undefined until an intent is chosen. Its `showRemarks` and `showRescheduleDate` flags decide
  // the sections below, and `isComplete` in the provider reads the same two, so a section that is
  // shown is also one that must be filled.
  const { selectedIntent } = form;
  return (
    <LeadFormPage
      testId={LEAD_MANAGEMENT_TEST_IDS.UPDATE_LEAD_FROM_TASK}
      title={intent ? 'Update Lead' : 'Add Lead'}
      provider={provider}
      form={form}
      store={{ merchantId: readText(entityMeta, 'merchantId'), storeId: readText(entityMeta, 'storeId') }}
      buttonText={Texts.UPDATE}
      onSubmit={() => void provider.onButtonClick()}
      onBack={provider.onBackHandler}
    >
      {form.intentList.length === 0 ? (
        <Loader />
      ) : (
        <KefScrollView>
          <LeadBody>
            <IntentGrid provider={provider} form={form} />
            {selectedIntent?.showRemarks ? (
              <DisableView isDisabled={selectedIntent.remarks.length === 0}>
                <RemarksField provider={provider} form={form} buttonText={Texts.CONTINUE} />
              </DisableView>
            ) : null}
            {selectedIntent?.showRescheduleDate ? (
              <FollowUpField time={form.reminderValue} onPress={provider.onReminder} />
            ) : null}
            <CommentField provider={provider} form={form} taskInstanceId={taskInstanceId} />
            <RecentComments taskInstanceId={taskInstanceId} />
          </LeadBody>
        </KefScrollView>
      )}
    </LeadFormPage>
  );
};

/** Another task in the params starts afresh: nothing chosen for one may go out for the other. */
export const UpdateLeadFromTask = (props: UpdateLeadFromTaskProps) => {
  const task = readTask(props);
  // React mounts a new form, with a new provider and empty choices, when one of these three
  // changes. The same task instance with another `taskType` starts afresh, while a change of
  // `desc` or `dueDate` alone keeps what has been entered.
  const key = [task.taskInstanceId, task.taskDefinitionId, task.taskType].join(' ');
  return <UpdateLeadForm key={key} task={task} intent={readText(props, 'intent')} />;
};
