import { TrackedNavigationHelper } from '../../routing/TrackedNavigationHelper';
import { ownEntry } from '../../utils/object';
import { NEXT_STEPS_ACTIONS } from './constants/deviceFlowConstants';

/** One step of a flow that runs on a table: the route that follows it, and what its own frame shows. */
export interface FlowStep {
  id?: string;
  type: string;
  /** The route of the next step. */
  value: string;
  headerTitle?: string;
  stepTitle?: string;
  buttonText?: string;
  flowText?: string;
  step?: number;
  stepperText?: string;
  stepperProgress?: number;
  allowBackHandler?: boolean;
}

/** By step key; `initialStep` is where the flow begins. */
export type StepTable = Readonly<Record<string, FlowStep>>;

/** Opens what follows the finished step. A key that the table lacks begins the table anew; an empty table opens nothing. */
export const openNextStep = (
  table: StepTable,
  workFlow: string,
  finishedStep = '',
  params: object = {},
): void => {
  const step = ownEntry(table, finishedStep) ?? table.initialStep;
  if (step?.type === NEXT_STEPS_ACTIONS.NAVIGATE) {
    TrackedNavigationHelper.navigate(step.value, params, { funcName: 'handlesFlowNextStep', workFlow });
  }
};
