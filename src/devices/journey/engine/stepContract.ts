import type { UnknownRecord } from '../../../utils/object';
import type { JourneyMetaModel, JourneyUpdate } from './journeyState';

/* What the engine hands to the screens. The callbacks belong to one screen of one journey: once it has closed they do nothing. */

/** The screen's entry in the settings, with these fields over it. */
export interface StepSettings extends UnknownRecord {
  /** As it was when the screen opened: not even the screen's own updates reach it. */
  journeyMeta: JourneyMetaModel;
  taskParams: UnknownRecord;
  /** The step's id. */
  workFlow: string;
  stepNumber?: number;
}

export interface JourneyScreen {
  params: StepSettings;
  setJourneyMeta: (update: JourneyUpdate) => void;
}

export interface StepScreen extends JourneyScreen {
  workFlowType: string;
  /** The step's place, counted from 1. */
  currentStep: number;
  permissions: UnknownRecord;
  /** Goes on with what follows the screen `route` of this step: a later screen's route skips that one too. */
  onNext: (ok: boolean, route: string) => void;
  /** False when the step back was refused. `funcName` marks it in place of the engine's own marker. */
  onBack: (route: string, allowed: boolean, funcName?: string) => boolean;
  /** Starts a step wherever it stands. One that the journey doesn't list leads back to a new run of this one. */
  processNextStep: (step: string) => void;
}

export interface ServiceInitScreen extends JourneyScreen {
  /** Holds the request's template as `structure`. */
  serviceInitStructure: unknown;
  /** The server's steps take this step's place. */
  processWorkflow: (steps: readonly string[]) => void;
}
