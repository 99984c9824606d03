import { showShortToast } from '../../../host/toast';
import type { ScreenRef } from '../../../navigation/openScreens';
import { placeOf, whenBackOn } from '../../../navigation/openScreens';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { askToLeaveFlow, refusesBack } from '../../shared/deadEnd';
import { DmsFlowConstants } from '../config/DmsFlowConstants';
import { WorkFlow } from '../shared/DevicesJourneyEnums';
import { getDeviceVariantImageTypeUtil } from './getDeviceVariantImageTypeUtil';
import type { JourneyStack } from './JourneyStack';
import type { DevicesDataStore } from './journeyState';
import { getSourceScreen, leaveJourney } from './leaveJourney';
import type { JourneyScreen, ServiceInitScreen, StepScreen, StepSettings } from './stepContract';

/** What a step's controller gets of its journey. */
export interface StepControllerConfig {
  step: string;
  /** The step's place in the running list, from 0; -1 when the list doesn't have it. */
  currentStep: number;
  screensMapping: UnknownRecord;
  permissions: UnknownRecord;
  store: DevicesDataStore;
  stack: JourneyStack;
  /* Each is told the screen that asks, over which a failure shows. */
  onComplete: (screen: ScreenRef) => void;
  onMove: (screen: ScreenRef, open: () => void) => void;
  onJump: (screen: ScreenRef, step: string) => void;
  onSplice: (screen: ScreenRef, steps: readonly string[]) => void;
}

/** Their screens have done their work by themselves: there is nothing to come back to. */
const WAITING_STEPS: readonly string[] = [
  WorkFlow.SERVICE_FULFILLMENT_INIT,
  WorkFlow.CHECKOUT_INIT,
  WorkFlow.LOGIN_INIT,
];

export const refuseBack = (): false => {
  if (refusesBack()) showShortToast(DmsFlowConstants.BACK_NOT_ALLOWED);
  return false;
};

abstract class StepController {
  constructor(
    protected readonly config: StepControllerConfig,
    protected readonly screens: readonly UnknownRecord[],
  ) {}

  /** Opens the step's first screen; throws when it has none. */
  abstract initialize(): void;

  protected snapshot(): StepSettings {
    const { store, step } = this.config;
    return { journeyMeta: store.getMeta(), taskParams: store.taskParams, workFlow: step };
  }

  protected updaterOf(screen: ScreenRef): JourneyScreen['setJourneyMeta'] {
    return (update) => {
      if (placeOf(screen) >= 0) this.config.store.setJourneyMeta(update);
    };
  }
}

/** Shows a step's screens in the order of its settings. */
class BaseSubController extends StepController {
  initialize(): void {
    this.navigateToScreen(0);
  }

  private navigateToScreen(position: number): void {
    const { step, currentStep, permissions, store, stack, onJump } = this.config;
    const settings = this.screens[position];
    const stepNumber = store.getStepIndexMap(currentStep - 1) + position + 1;
    const { variantImageMap, deviceVariant } = store.getMeta();
    const images = getDeviceVariantImageTypeUtil(
      variantImageMap,
      settings?.imagesPropMappings,
      deviceVariant,
    );

    stack.open(
      readText(settings, 'routeName'),
      step,
      (move, screen): StepScreen => ({
        params: { ...settings, ...images, stepNumber, ...this.snapshot() },
        workFlowType: step.toLowerCase(),
        currentStep: currentStep + 1,
        permissions,
        setJourneyMeta: this.updaterOf(screen),
        onNext: (ok, route) => ok && move(() => this.processNextScreen(screen, route, stepNumber)),
        onBack: (route, allowed, funcName) => this.handleBack(screen, route, allowed, funcName),
        processNextStep: (next) => move(() => onJump(screen, next)),
      }),
    );
  }

  private positionOf(route: string): number {
    return this.screens.findIndex(({ routeName }) => routeName === route);
  }

  private processNextScreen(screen: ScreenRef, route: string, stepNumber: number): void {
    const { store, currentStep, onComplete, onMove } = this.config;
    const next = this.positionOf(route) + 1;
    if (next < this.screens.length) {
      onMove(screen, () => this.navigateToScreen(next));
    } else {
      store.setStepIndexMap(currentStep, stepNumber);
      onComplete(screen);
    }
  }

  private handleBack(screen: ScreenRef, route: string, allowed: boolean, marker?: string): boolean {
    const { step, store, stack } = this.config;
    const beneath = stack.stepBeneath(screen);
    const isAfterLoader = WAITING_STEPS.includes(beneath ?? '');
    // A waiting step has its own work to start again.
    if (!allowed || (isAfterLoader && WAITING_STEPS.includes(step))) return refuseBack();
    if (isAfterLoader) {
      askToLeaveFlow();
      return false;
    }

    const funcName = marker ?? 'baseSubController=>handleBack';
    const flow = { workFlow: step, workFlowType: store.getMeta().serviceType };
    // The service stands as it was created: what was chosen before it cannot be changed any more.
    if (!beneath || beneath === WorkFlow.SERVICE_INIT) {
      leaveJourney(screen, getSourceScreen(this.snapshot()), { ...flow, funcName });
    } else {
      const meta =
        this.positionOf(route) > 1
          ? { funcName }
          : { ...flow, funcName: marker ?? 'handleBack=>navigateBack' };
      whenBackOn(screen, () => TrackedNavigationHelper.goNavBack(meta));
    }
    return true;
  }
}

/** Shows the one screen that asks the server for the steps that follow. */
class ServiceInitController extends StepController {
  initialize(): void {
    const { step, stack, onSplice } = this.config;
    const [settings] = this.screens;
    stack.open(
      readText(settings, 'routeName'),
      step,
      (move, screen): ServiceInitScreen => ({
        params: this.snapshot(),
        serviceInitStructure: settings?.serviceInitRequestPayload,
        setJourneyMeta: this.updaterOf(screen),
        processWorkflow: (steps) => move(() => onSplice(screen, steps)),
      }),
    );
  }
}

const CONTROLLERS = {
  [WorkFlow.SERVICE_INIT]: ServiceInitController,
  [WorkFlow.SERVICE_FULFILLMENT_INIT]: ServiceInitController,
  [WorkFlow.DEVICE_IDENTIFICATION]: BaseSubController,
  [WorkFlow.NEW_DEVICE]: BaseSubController,
  [WorkFlow.PICKUP_REASON_SELECTION]: BaseSubController,
  [WorkFlow.DAMAGE_ANALYSIS]: BaseSubController,
  [WorkFlow.CHECKOUT_PAGE]: BaseSubController,
  [WorkFlow.ACCESSORY_PICKUP]: BaseSubController,
  [WorkFlow.IMAGE_UPLOAD]: BaseSubController,
  [WorkFlow.CHECKOUT_INIT]: BaseSubController,
  [WorkFlow.SELECT_SIM]: BaseSubController,
  [WorkFlow.NEW_SIM]: BaseSubController,
  [WorkFlow.LOGIN_INIT]: BaseSubController,
  [WorkFlow.SUCCESS]: BaseSubController,
  [WorkFlow.DEVICE_DETAILS]: BaseSubController,
};

export const SubControllerFactory = {
  /** Throws for a step that the settings have no screens for, or that this app doesn't know. */
  create(config: StepControllerConfig): StepController {
    const { step, screensMapping } = config;
    const screens = readList(ownEntry(screensMapping, step), 'screensConfig').filter(isRecord);
    if (screens.length === 0) throw new Error(`No screen configuration found for step: ${step}`);
    const Controller = ownEntry(CONTROLLERS, step);
    if (!Controller) throw new Error(`Unknown workflow step: ${step}`);
    return new Controller(config, screens);
  },
};
