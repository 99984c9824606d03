import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { ScreenRef } from '../../../navigation/openScreens';
import { showErrorModal } from '../../../routing/showErrorModal';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ButtonText, DmsFlowConstants } from '../config/DmsFlowConstants';
import type { JourneyDefinition } from '../config/readJourney';
import { JourneyStack } from './JourneyStack';
import { DevicesDataStore } from './journeyState';
import { getSourceScreen, leaveJourney } from './leaveJourney';
import { SubControllerFactory } from './stepControllers';

/** Runs one journey: it walks the list of steps, which the server may lengthen on the way. */
export class MainController {
  private readonly dataStore: DevicesDataStore;
  private readonly stack = new JourneyStack();
  private readonly workFlowSteps: string[];

  constructor(
    private readonly journey: JourneyDefinition,
    taskParams: UnknownRecord,
  ) {
    const { workFlowSteps, supportedPaymentOptions, defaultSourceScreen, ...details } =
      journey.workFlowDetails;
    this.workFlowSteps = [...workFlowSteps];
    this.dataStore = new DevicesDataStore(
      {
        ...details,
        ...(details.errorCodeWorkflowMapping && { defaultSourceScreen }),
        deviceType: journey.deviceType,
        paymentOptions: supportedPaymentOptions,
        variantImageMap: journey.variantImages,
      },
      taskParams,
    );
  }

  getDataStore(): DevicesDataStore {
    return this.dataStore;
  }

  /** Throws when the first step cannot start. */
  initialize(): void {
    this.processNextStep(this.workFlowSteps[0] ?? '');
  }

  /** A step that stands twice in the list is always found at its first place. */
  private processNextStep(step: string, askedBy?: string): void {
    const { screensMapping, permissions } = this.journey;
    SubControllerFactory.create({
      step,
      currentStep: this.workFlowSteps.indexOf(step),
      screensMapping,
      permissions,
      store: this.dataStore,
      stack: this.stack,
      onMove: (screen, open) => this.attempt(screen, open),
      onComplete: (screen) => this.attempt(screen, () => this.handleStepCompletion(step, askedBy)),
      onJump: (screen, next) => this.attempt(screen, () => this.processNextStep(next, step)),
      onSplice: (screen, steps) => this.attempt(screen, () => this.processWorkflow(step, steps)),
    }).initialize();
  }

  private handleStepCompletion(step: string, askedBy?: string): void {
    const index = this.workFlowSteps.indexOf(step);
    if (index < 0 && !askedBy) throw new Error('Step index invalid');
    // The last step's screen leaves the journey itself.
    const next = index < 0 ? askedBy : this.workFlowSteps[index + 1];
    if (next !== undefined) this.processNextStep(next);
  }

  private processWorkflow(step: string, newSteps: readonly string[]): void {
    const index = this.workFlowSteps.indexOf(step);
    if (index >= 0) this.workFlowSteps.splice(index, 1, ...newSteps);
    const next = this.workFlowSteps[index];
    if (next === undefined) throw new Error('invalid step');
    this.processNextStep(next);
  }

  /** A journey that cannot go on says so and ends, however the sheet is closed. */
  private attempt(screen: ScreenRef, move: () => void): void {
    try {
      move();
    } catch (error) {
      const { taskParams } = this.dataStore;
      const journeyMeta = this.dataStore.getMeta();
      const { merchantId = '', deviceId = '', storeId = '' } = journeyMeta;
      const flow = { workFlow: 'MainController', workFlowType: this.journey.workFlowDetails.serviceType };
      postBulkEvent(AnalyticsEvents.SMART_DEVICE_MAIN_CONTROLLER_STEP_INIT_ERROR, {
        merchantId,
        smartDeviceId: deviceId,
        storeId,
        ...flow,
        meta: readText(error, 'message'),
      });
      showErrorModal(screen, {
        body: DmsFlowConstants.DEFAULT_ERROR_MESSAGE,
        actionText: ButtonText.CONTINUE,
        isCancellable: false,
        onClose: () => leaveJourney(screen, getSourceScreen({ taskParams, journeyMeta })),
      });
    }
  }
}
