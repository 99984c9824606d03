/*
 * Drives the documents step: it reads the verification state, picks what the screen shows and
 * decides what the one button does. State comes from two readings, the verification answer in
 * zvResponse and the journey position in nextActionId, and the position wins where they disagree.
 * Verification itself runs on the host's screens, so both may be out of date when the app becomes
 * active again; the journey is then read anew, and the button does nothing until that has ended.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { UserContext } from '../../../../context/UserContext';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { ZorvaneVerified } from '../../../../host/ZorvaneVerified';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readFlag, readRecord, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { ZvWorkflowConstants } from '../../../onboarding/shared/startMerchantVerification';
import { failureFields, isConfirmed } from '../../answers';
import { JourneyDataProvider } from '../../shared/JourneyDataProvider';
import {
  SelfOnboardingConstants,
  WORKFLOW_COMPLETED_STATUS,
  WORKFLOW_TYPE,
} from '../../shared/SelfOnboardingConstants';
import { SelfOnboardingDataSource } from '../SelfOnboardingNetworkHelper';

const Texts = SelfOnboardingConstants;
const { ZV_WORKFLOW_STATES: STATES } = SelfOnboardingConstants;
const DOCUMENTS_STEP = SelfOnboardingConstants.ONBOARDING_ACTION_ID_MAP.DOCUMENTS_ADDITION_AND_VERIFICATION;

interface ZvResponse {
  state: string;
  workflowId: string;
  kycInitiationRequired: boolean;
}

interface ZvState {
  /** Absent until the first answer. */
  zvResponse?: ZvResponse;
  nextActionId: string;
}

/**
 * An empty id means that no position is known, which counts as still being on this step.
 */
const hasMovedOn = (nextActionId: string): boolean => nextActionId !== '' && nextActionId !== DOCUMENTS_STEP;

export const getScreenData = ({ zvState, nextActionId }: { zvState: string; nextActionId: string }) => {
  const { SUCCESS, ERROR } = AppConstants.MSG_TYPE;
  // A journey that has moved on shows success whatever the last verification answer said: a stored
  // FAILURE with another step as nextActionId still gives the success text.
  switch (hasMovedOn(nextActionId) ? STATES.SUCCESS : zvState) {
    case STATES.SUCCESS:
      return { kind: SUCCESS, text: Texts.ZV_SUCCESS_TEXT, button: AppConstants.PROCEED_NEXT_STEP_BUTTON };
    case STATES.CREATED:
    case STATES.IN_PROGRESS:
    case STATES.PENDING:
      return { kind: SUCCESS, text: Texts.AGENT_DETAILS_CAPTURED, button: AppConstants.PROCEED_BUTTON };
    case STATES.PSEUDO_SUCCESS:
      return { kind: ERROR, text: Texts.ZV_PSEUDO_SUCCESS_TEXT, button: AppConstants.CHECK_STATUS };
    case STATES.FAILURE:
      return { kind: ERROR, text: Texts.ZV_FAILURE_TEXT, button: AppConstants.CHECK_STATUS };
    // Also covers a state that is missing or not known here, so the agent can still press to check
    // again.
    default:
      return { kind: ERROR, text: AppConstants.SOMETHING_WENT_WRONG, button: AppConstants.CHECK_STATUS };
  }
};

/** The documents themselves are verified on the host's screens. */
export class ZvDataProvider extends JourneyDataProvider {
  readonly state = new ViewState<ZvState>({ nextActionId: '' });
  private readonly press = new OneAtATime();
  /** The button waits for these: the old answer would start the verification again. */
  private readingsOnReturn = 0;

  async getWorkflowId(): Promise<void> {
    // Taken before the request, so that after the wait the check can tell whether this answer is
    // still wanted.
    const isNewest = this.life.newest('init');
    const result = await SelfOnboardingDataSource.zvInit(WORKFLOW_TYPE);
    const data = readRecord(result.data, 'data');
    // Posted before the check below, so an answer that is then dropped is still counted.
    postBulkEvent(AnalyticsEvents.AGENT_KYC_ZV_INIT, {
      zvState: data.state,
      zvWorkflowId: data.workflowId,
      kycInitiationRequired: data.kycInitiationRequired,
      ...failureFields(result),
    });
    if (!isNewest()) return;
    // Stored even when the answer is not confirmed, so the button acts on this answer and not on
    // an older one.
    this.state.update({
      zvResponse: {
        state: readText(data, 'state'),
        workflowId: readText(data, 'workflowId'),
        kycInitiationRequired: readFlag(data, 'kycInitiationRequired'),
      },
    });
    if (!isConfirmed(result)) showErrorModal(this.life, { body: getErrorMsg(result) });
  }

  /**
   * The order of the branches matters: a journey that has moved on comes before
   * kycInitiationRequired, since the stored answer may still ask for a verification that is
   * already done. With no answer yet, the press falls through to getWorkflowId.
   */
  readonly onButtonClick = (): Promise<void> =>
    this.press.run(async () => {
      if (this.readingsOnReturn > 0) return;
      const { zvResponse, nextActionId } = this.state.value;
      if (hasMovedOn(nextActionId)) this.handleJourneyRedirection({ actionId: nextActionId });
      else if (zvResponse?.kycInitiationRequired) this.startVerification(zvResponse.workflowId);
      else if (zvResponse?.state === STATES.SUCCESS) await this.fetchJourney();
      else await this.getWorkflowId();
    });

  readonly handleAppStateChange = (appState: string): void => {
    if (appState !== AppConstants.APP_STATE.ACTIVE) return;
    // A count, not a flag, because the app can return again before the first reading ends: it goes
    // 1, 2, 1, 0, and the button works only at 0. The finally lowers it after a failed reading
    // too.
    this.readingsOnReturn += 1;
    void this.readJourneyAgain().finally(() => {
      this.readingsOnReturn -= 1;
    });
  };

  private async readJourneyAgain(): Promise<void> {
    const isNewest = this.life.newest('journey');
    const position = await this.fetchJourneyFromSource();
    if (!isNewest()) return;
    // Without a position the id is cleared, and neither branch below runs, so the last
    // verification answer stays.
    this.state.update({ nextActionId: position?.actionId ?? '' });
    // A completed workflow redirects at once. One still on this step has its verification state
    // read again, and one on another step waits for the agent to press the button.
    if (position?.status === WORKFLOW_COMPLETED_STATUS) this.handleJourneyRedirection(position);
    else if (position && !hasMovedOn(position.actionId)) await this.getWorkflowId();
  }

  /**
   * Hands over to the host without waiting for an outcome; the result is picked up by the reading
   * that handleAppStateChange starts.
   */
  private startVerification(workflowId: string): void {
    ZorvaneVerified.startKyc(
      ZvWorkflowConstants.AGENT_ONBOARDING_WORKFLOW_TYPE,
      workflowId,
      'zub',
      readText(UserContext.getInstance().getUserInfo(), 'userId'),
      ROUTERS.ZvWorkflowScreen,
      '',
    );
  }
}
