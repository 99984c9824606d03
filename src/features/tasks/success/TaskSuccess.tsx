/*
 * Shows that a task was submitted and lets the agent either go back to the task list or take on
 * the next task. Cancel and the hardware back button share one handler, which is also the fallback
 * when there is no next task or its assignment is not accepted. Accepting the next task first
 * assigns it on the server and only then opens its steps.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { Page } from '../../../components/layout/Page';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowCenter } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H16PrimaryBoldText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { Separator, TightRow } from '../cards/cardStyles';
import { returnToTaskList } from '../data/returnToTaskList';
import { entityEventData } from '../data/TaskStepsDataProvider';
import { TaskSuccessDataProvider } from '../data/TaskSuccessDataProvider';
import { EntityTaskTexts } from '../entity/EntityTaskTexts';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../shared/TaskConstants';
import { TaskStatusCommand } from '../shared/taskEnums';

/**
 * The larger bottom padding lifts the centred block a little above the middle.
 */
const Content = styled.View`
  flex: 1;
  justify-content: center;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S24}px ${Spacing.S24}px ${Spacing.S80}px;
`;

const Message = styled(H20PrimaryBoldText)`
  text-align: center;
`;

/**
 * Takes the free width, so that a long description wraps and the points keep their place beside
 * it.
 */
const NextTitle = styled(H16PrimaryBoldText)`
  flex: 1;
`;

const Points = styled(Body.S().Bold)`
  color: ${Color.Main.primary};
`;

/** Confirms a completed task and offers the entity's next one. */
export const TaskSuccess = () => {
  const life = useScreenLife();
  const provider = useDataProvider(() => new TaskSuccessDataProvider());
  // May be empty. The block about the next task is then left out, and the NEXT TASK button leads
  // back to the list.
  const next = useDataProvider(() => provider.getNextTaskData());
  // Only the guard is used, not the busy flag: a second press during an assignment must not send
  // another one.
  const [, oneAtATime] = useOneAtATime();

  // The entity is read at the moment of leaving. Without one there is no list to return to, so the
  // general way out is taken. The event is posted on each path that ends here, including a failed
  // assignment.
  const goBackToTaskList = () => {
    const entity = provider.getTasksEntity();
    if (entity) returnToTaskList(life, entity);
    else wayOut(life);
    postBulkEvent(AnalyticsEvents.CANCEL_NEXT_TASK, entityEventData(entity?.entityMeta));
  };
  useOnTopBackHandler(goBackToTaskList);

  // The event is posted before the check, so a press without a next task is recorded too, just
  // without task data.
  const openNext = async () => {
    postBulkEvent(
      AnalyticsEvents.NEXT_TASK_INITIATED,
      next && { taskInstanceId: next.taskInstanceId, taskStatus: next.taskStatus, entityId: next.entityId },
    );
    if (!next) return goBackToTaskList();
    const { taskInstanceId, taskStatus } = next;
    const result = await provider.assignTask(taskStatus, {
      command: TaskStatusCommand.ASSIGN,
      taskInstanceId,
    });
    // The agent may have opened something else while the assignment was out, so the return waits
    // until this screen is in front again.
    if (!isAccepted(result)) return void life.whenOnTop(goBackToTaskList);
    // The task travels along with its id, so the steps screen is handed the data already at hand.
    const openTask = () => NavigationHelper.navigate(ROUTERS.TaskSteps, { taskInstanceId, task: next });
    followUp(life, openTask, EntityTaskTexts.TaskHasBeenAssigned);
  };

  return (
    <Page>
      <Content>
        <FlexRowCenter>
          <SvgIcon svg={IconRegistry.CheckCircleFilled} width={96} height={96} />
        </FlexRowCenter>
        <Message role="heading">{TaskConstants.TASK_SUBMITTED}</Message>
        <Separator />
        {next ? (
          <>
            <H14GreyText>Next task</H14GreyText>
            <TightRow>
              <NextTitle>{next.description}</NextTitle>
              <Points>{next.points}</Points>
            </TightRow>
          </>
        ) : null}
      </Content>
      <FooterButton
        leftButtonTitle={AppConstants.BUTTON_CANCEL}
        leftButtonPress={goBackToTaskList}
        rightButtonTitle="NEXT TASK"
        rightButtonPress={() => void oneAtATime(openNext)}
      />
    </Page>
  );
};
