import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { agentStore } from '../../../utils/agentStore';
import { ownEntry } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import type { FlowMoves } from '../../shared/FlowMoves';
import { DeviceType, SmartDeviceJourney } from '../core/SbOrderConstants';

/** What closes when a fulfilment is left; the steps, the mandate and the survey close as screens above these. */
export const FULFILMENT_SCREENS = [ROUTERS.SbOrderDetails, ROUTERS.SbWorkFlowSuccess];

const STEP_ROUTES: Readonly<Record<string, string>> = {
  [SmartDeviceJourney.sb.NEW_DEVICE]: ROUTERS.SbWorkFlowScanPaymentQR,
  [SmartDeviceJourney.sb.NEW_SIM]: ROUTERS.SbWorkFlowScanSIMQR,
  [SmartDeviceJourney.sb.LOGIN_INIT]: ROUTERS.SbWorkFlowInsertSIM,
};

const UNSUPPORTED_MSG = "Current app version doesn't support this flow, please update the app";

export interface JourneyRoutes {
  successRedirectRoute: string;
  /** Where a fulfilment that cannot go on is started again. */
  sessionExpiryRoute: string;
}

const instances = agentStore(() => new Map<string, SmartDeviceJourneyFlow>());

const areStepsSupported = (steps: readonly unknown[]): steps is readonly string[] =>
  steps.every((step) => typeof step === 'string' && ownEntry(STEP_ROUTES, step));

/**
 * Runs the steps that the service has named for one fulfilment. It keeps no position: a screen names the step that it
 * has finished, and hands in its own moves, so that nothing moves for a screen that has closed.
 */
export class SmartDeviceJourneyFlow {
  static getInstance(workflowId: string): SmartDeviceJourneyFlow {
    const journey = instances().get(workflowId);
    if (!journey) throw new Error('SmartDeviceJourneyFlow not initialized');
    return journey;
  }

  /** Registers the journey of a start's answer. One with a step that the app cannot perform is refused as a whole. */
  static create(
    initData: unknown,
    deviceType: string,
    journeyRoutes: JourneyRoutes,
    moves: FlowMoves,
  ): SmartDeviceJourneyFlow | undefined {
    const steps = [...readList(initData, 'workflowStepTypes'), ...readList(initData, 'operationTypes')];
    const workflowId = readText(initData, 'workflowId');
    const serviceType = readText(initData, 'workflowConfiguration.serviceType');
    if (!areStepsSupported(steps)) {
      postBulkEvent(AnalyticsEvents.SMART_DEVICE_JOURNEY_NOT_SUPPORTED, { workflowId, service: serviceType });
      moves.showError('handleUnsupportedJourney', { body: UNSUPPORTED_MSG });
      return undefined;
    }

    const journey = new SmartDeviceJourneyFlow(steps, deviceType, serviceType, workflowId, journeyRoutes);
    instances().set(workflowId, journey);
    journey.post(AnalyticsEvents.SMART_DEVICE_JOURNEY_INITIATE, {
      service: readText(initData, 'workflowConfiguration.serviceMode'),
    });
    return journey;
  }

  private constructor(
    readonly workflowStepTypes: readonly string[],
    readonly deviceType: string,
    readonly serviceType: string,
    readonly workflowId: string,
    readonly journeyRoutes: JourneyRoutes,
  ) {}

  moveToInitialStep(moves: FlowMoves): void {
    const [stepName] = this.workflowStepTypes;
    if (!stepName) {
      this.redirectToSessionExpiry(moves);
      return;
    }
    this.post(AnalyticsEvents.SMART_DEVICE_JOURNEY_STARTED, { stepName, stepNumber: 1 });
    this.navigateToJourneyStep(stepName, moves);
  }

  moveToNextStep(finishedStep: string, moves: FlowMoves): void {
    const place = this.workflowStepTypes.indexOf(finishedStep);
    if (place < 0) return;
    const stepName = this.workflowStepTypes[place + 1];
    const stepNumber = place + 2;
    if (stepName) {
      this.post(AnalyticsEvents.SMART_DEVICE_JOURNEY_NEXT_STEP, { stepName, stepNumber });
      this.navigateToJourneyStep(stepName, moves);
      return;
    }
    this.post(AnalyticsEvents.SMART_DEVICE_JOURNEY_COMPLETED, {
      stepName: 'COMPLETE',
      stepNumber,
      screenName: this.journeyRoutes.successRedirectRoute,
    });
    this.redirectToSuccessRoute(moves);
  }

  redirectToSessionExpiry(moves: FlowMoves): void {
    moves.backTo(this.journeyRoutes.sessionExpiryRoute, 'redirectToSessionExpiry');
  }

  redirectToSuccessRoute(moves: FlowMoves): void {
    moves.backTo(this.journeyRoutes.successRedirectRoute, 'redirectToSuccessRoute', {
      flow: FULFILMENT_SCREENS,
    });
  }

  private navigateToJourneyStep(stepName: string, moves: FlowMoves): void {
    const route = ownEntry(STEP_ROUTES, stepName);
    if (route && this.deviceType === DeviceType.dazezadi)
      moves.life.whenOnTop(() =>
        TrackedNavigationHelper.navigate(route, {}, moves.meta('navigateToJourneyStep')),
      );
  }

  private post(eventType: string, fields: object): void {
    postBulkEvent(eventType, { workflowId: this.workflowId, service: this.serviceType, ...fields });
  }
}
