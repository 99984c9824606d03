/*
 * Tells the agent that a lead was generated or updated and offers its task for assignment. Both
 * screens share one layout and one assignment routine, and differ in their titles, where closing
 * leads and which parent the task list gets. An accepted assignment opens the list of assigned
 * tasks; a refused one shows a toast and leaves the offer open for another try.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { Page } from '../../../components/layout/Page';
import { Content } from '../../../components/steps/outcomeStyles';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { showLongToast } from '../../../host/toast';
import { uuidV4 } from '../../../host/uuid';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { followUp, reloadOpenLists } from '../../../routing/followUp';
import type { NavigationMeta } from '../../../routing/TrackedNavigationHelper';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Loader } from '../../../uikit/status/Loader';
import { Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readFlag } from '../../../utils/read';
import { TaskStatusCommand, TaskViewType } from '../../tasks/shared/taskEnums';
import { LeadManagementConstants, leadMarker } from '../LeadManagementConstants';
import { LeadManagementRepository, leadErrorMessage } from '../LeadManagementRepository';

const Texts = LeadManagementConstants;
const ICON_SIZE = 125;

const SuccessText = styled(Heading.H3().Regular)`
  color: ${Color.Text.dark};
  text-align: center;
`;

const SuccessSubText = styled(Heading.H6().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

const Busy = styled.View`
  height: ${Spacing.S80}px;
`;

/**
 * Both come from the route's params unchecked and are handed on as they are.
 */
interface LeadSuccessProps {
  taskInstanceId?: unknown;
  entityMeta?: unknown;
}

interface Assignment extends LeadSuccessProps {
  /** Where the task list's back leads. */
  parentScreen: string;
  meta?: NavigationMeta;
}

/**
 * Asks the backend to assign the task, then opens the task list as a follow-up of this screen. It
 * catches its own failures, so the caller's promise resolves after a refusal too.
 */
async function onSelfAssignTask(
  life: ScreenLife,
  { taskInstanceId, entityMeta, parentScreen, meta }: Assignment,
) {
  try {
    const response = await LeadManagementRepository.updateTaskStatus({
      command: TaskStatusCommand.ASSIGN,
      taskInstanceId,
    });
    // A refusal may arrive with status 200. Throwing the response sends it down the same path as a
    // failed request, where leadErrorMessage makes its text.
    if (!readFlag(response.data, 'success')) throw response;
    const params = {
      taskViewType: TaskViewType.ASSIGNED_VIEW,
      entityMeta,
      merchantInfo: entityMeta,
      parentScreen,
    };
    // The order matters: the open lists are marked for reloading before the new one is opened, and
    // the toast comes last, once the agent is on the new list.
    const openTasks = () => {
      // Back from the new list passes over the one that would have them reload.
      reloadOpenLists();
      TrackedNavigationHelper.goToPage(ROUTERS.TaskList, params, meta);
      showLongToast(Texts.TASK_HAS_BEEN_ASSIGNED);
    };
    // The text is passed along as well, for an agent who has left the screen before the answer
    // came and should not be moved to the list.
    followUp(life, openTasks, Texts.TASK_HAS_BEEN_ASSIGNED);
  } catch (failure) {
    showLongToast(await leadErrorMessage(failure));
  }
}

interface OfferProps {
  title: string;
  onClose: () => void;
  onAssign: () => Promise<void>;
}

/** The lead stands; the agent may take its task at once. */
const LeadOffer = ({ title, onClose, onAssign }: OfferProps) => {
  // isLoading holds for as long as the assignment runs and disables both buttons, so a second tap
  // cannot send the command again.
  const [isLoading, run] = useOneAtATime();
  // The back key does the same as CLOSE, so both report and lead to the same place.
  useOnTopBackHandler(() => {
    onClose();
  });
  return (
    <Page>
      <Content>
        <SvgIcon svg={IconRegistry.CheckCircle} width={ICON_SIZE} height={ICON_SIZE} />
        <SuccessText role="heading">{title}</SuccessText>
        <SuccessSubText>{Texts.TASK_AVAILABLE_ON_SELECTED_DATE}</SuccessSubText>
      </Content>
      <Busy>{isLoading ? <Loader zeroPadding /> : null}</Busy>
      <FooterButton
        leftButtonTitle={Texts.CLOSE}
        leftButtonPress={onClose}
        leftButtonDisabled={isLoading}
        rightButtonTitle={Texts.ASSIGN_TO_ME}
        rightButtonPress={() => void run(onAssign)}
        rightButtonDisabled={isLoading}
      />
    </Page>
  );
};

/**
 * Closing and assigning each post their own event with the task's id. Back from the assigned list
 * leads to the store, where the lead was raised.
 */
export const GenerateLeadSuccess = ({ taskInstanceId, entityMeta }: LeadSuccessProps) => {
  const life = useScreenLife();
  return (
    <LeadOffer
      title={Texts.LEAD_GENERATED_SUCCESSFULLY}
      onClose={() => {
        postBulkEvent(AnalyticsEvents.LEAD_GENERATION_SUCEESS_CLOSE, { taskInstanceId });
        wayOut(life, ROUTERS.StoreDetail, { meta: leadMarker('backHandler') });
      }}
      onAssign={async () => {
        const meta = leadMarker('onSelfAssignTask=>Success');
        // Awaited, so the event below follows the end of the attempt; it is posted after a refusal
        // as well, because the failure does not reach this point.
        await onSelfAssignTask(life, { taskInstanceId, entityMeta, parentScreen: ROUTERS.StoreDetail, meta });
        postBulkEvent(AnalyticsEvents.LEAD_GENERATION_SUCEESS_ASSIGN_TO_ME, { taskInstanceId });
      }}
    />
  );
};

/**
 * Closing returns to the task list with a new uuid as refreshLastPage. The value differs on each
 * close, so the list sees a changed param even if it was refreshed this way before. Back from the
 * assigned list leads to the task search.
 */
export const UpdateLeadSuccess = ({ taskInstanceId, entityMeta }: LeadSuccessProps) => {
  const life = useScreenLife();
  return (
    <LeadOffer
      title={Texts.LEAD_UPDATED_SUCCESSFULLY}
      onClose={() => wayOut(life, ROUTERS.TaskList, { params: { refreshLastPage: uuidV4() } })}
      onAssign={() =>
        onSelfAssignTask(life, { taskInstanceId, entityMeta, parentScreen: ROUTERS.TaskSearch })
      }
    />
  );
};
