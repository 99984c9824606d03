import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { useScreenEvents } from '../../shared/useScreenEvents';
import type { SbViewInterface } from '../core/SbDataProvider';
import { SbDataSource } from '../core/SbNetworkhelper';
import { SbPlacedDeviceProvider } from '../core/SbPlacedDeviceProvider';
import { TQ_WORK_FLOWS, WORK_FLOW_TYPE } from '../shared/constants/SbFlowConstants';

/** What closes when a SIM replacement is left: its first screen, and all above it. */
export const SIM_REPLACEMENT_SCREENS = [ROUTERS.SbSimReplacement];

/** What the steps of a SIM replacement share. */
export class SbSimReplProvider extends SbPlacedDeviceProvider {
  protected readonly flowType = WORK_FLOW_TYPE.simReplacement;

  constructor(life: ScreenLife, view: Omit<SbViewInterface, 'workFlow'> = {}) {
    super(life, { ...view, workFlow: TQ_WORK_FLOWS.SIM_REPLACEMENT });
  }

  /** The fields that all enter and exit events have. */
  get flowFields() {
    return {
      flowIdentifier: this.store.getSimReplaceFlowIdentifier(),
      workFlowType: TQ_WORK_FLOWS.SIM_REPLACEMENT,
    };
  }

  postOfFlow(eventType: string, fields: object = {}): void {
    this.post(eventType, { flowId: this.flowId, ...fields });
  }

  protected consentInit(): Promise<RestResult> {
    return SbDataSource.initConsent(this.flowType, this.flowId, { merchantId: this.merchantId });
  }

  /** False when the session has expired: the agent is then back at the device scan, and has been told. */
  protected isSessionAlive({ errorMsg }: DeviceAnswer): boolean {
    return this.checkAndShowSessionExpiry(errorMsg, ROUTERS.SbSimReplacement, SIM_REPLACEMENT_SCREENS);
  }
}

/** The provider of a step within the workflow, and the step's enter and exit events. */
export const useSimReplStep = <Provider extends SbSimReplProvider>(
  screenName: string,
  Step: new (life: ScreenLife) => Provider,
): Provider => {
  const provider = useDataProvider((life) => new Step(life));
  const { flowFields, merchantId, storeId, flowId } = provider;
  useScreenEvents({ ...flowFields, screenName, merchantId, storeId, flowId });
  return provider;
};
