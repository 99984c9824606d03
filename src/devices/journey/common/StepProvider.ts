import { readFlag } from '../../../utils/read';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { SmartDeviceNetworkHelper } from '../../shared/SmartDeviceNetworkHelper';
import type { StepFrameProps } from '../../shared/steps/DeviceStep';
import { JourneyParamUtils } from './JourneyParamUtils';
import { errorHandlerMapping } from './JourneyUtils';

/** The provider of a screen that the agent can finish, or step back from. */
export class StepProvider extends JourneyParamUtils {
  readonly onComplete = (): void => this.screen.onNext(true, this.text('routeName'));

  goBack(): void {
    this.screen.onBack(this.text('routeName'), readFlag(this.params, 'allowBackHandler'));
  }

  /** Has a device or a SIM card checked against the running workflow. */
  protected validate(context: object): Promise<DeviceAnswer | undefined> {
    const { serviceType, workFlowId: flowId } = this.meta;
    return this.send(SmartDeviceNetworkHelper.validateStep(serviceType, { flowId, context }));
  }

  /** Reports and shows a failure after which the agent can try again. A refusal's actions come before its message. */
  protected fail(answer: DeviceAnswer, eventName: string, fields: object = {}): void {
    const error = errorHandlerMapping(answer);
    this.dispatchEvent(eventName, { ...fields, success: false, errorMsg: error.message });
    if (!this.actionHandler(answer)) this.handleErrorCode(error);
  }

  /** For the step's frame; the settings name the title differently from screen to screen. */
  frame(titleKey: 'title' | 'stepTitle'): StepFrameProps {
    const texts = {
      step: this.params.stepNumber,
      headerTitle: this.text('headerTitle'),
      stepTitle: this.text(titleKey),
      buttonText: this.text('buttonText'),
    };
    return { texts, onBack: () => this.goBack() };
  }
}
