import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import { readText } from '../../../utils/read';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { failureSheet } from '../../shared/DeviceAnswer';
import { metaOf } from '../../shared/useScreenEvents';
import type { SbViewInterface } from '../core/SbDataProvider';
import { SbPlacedDeviceProvider } from '../core/SbPlacedDeviceProvider';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbReplacementDataSource } from './SbReplacementNetworkHelper';

/** What closes when a replacement is left: the loader that has opened it, its first screen, and all above them. */
export const REPLACEMENT_SCREENS = [ROUTERS.DevicesInitLanding, ROUTERS.SbReplacement];

/** What the steps of a speaker's replacement share. */
export class SbReplacementProvider extends SbPlacedDeviceProvider {
  constructor(life: ScreenLife, view: Omit<SbViewInterface, 'workFlow'> = {}) {
    super(life, { ...view, workFlow: TQ_WORK_FLOWS.DEVICE_REPLACEMENT });
  }

  /** The fields that all enter and exit events have. */
  get flowFields() {
    return {
      flowIdentifier: this.store.getReplacementFlowIdentifier(),
      workFlowType: TQ_WORK_FLOWS.DEVICE_REPLACEMENT,
      merchantId: this.merchantId,
      storeId: this.storeId,
    };
  }

  get sourceFields() {
    return { ...this.flowFields, meta: metaOf(this.store.getSourceParams()) };
  }

  /** The events of the new speaker's setup name the flow as those of a deployment do. */
  postOfSetup(eventType: string, fields: object = {}): void {
    this.post(eventType, { registrationId: this.flowId, ...fields });
  }

  /** Ends the flow, and shows why over the screen from which it began. */
  returnToSource(funcName: string, sheet: ErrorSheet, backFuncName = funcName): void {
    const route = readText(this.store.getSourceParams(), 'sourceScreen') || ROUTERS.SbTroubleShoot;
    this.moves.failTo({ route, funcName: backFuncName, flow: REPLACEMENT_SCREENS }, funcName, sheet);
  }

  /** Shows a step's failure. An expired session ends the flow. */
  protected fail(answer: DeviceAnswer, step: string, heading?: string): void {
    const sheet = { heading, ...failureSheet(answer) };
    if (answer.isSessionExpired) this.returnToSource(`${step}=>failure`, sheet, `${step}=>SESSION_EXPIRED`);
    else this.moves.showError(`${step}=>failure`, sheet);
  }

  protected replacePickupConsentInit(): Promise<RestResult> {
    return SbReplacementDataSource.initConsent(this.flowId, { merchantId: this.merchantId });
  }
}

/** A step's provider, and the step's enter and exit events. */
export const useReplacementStep = <Provider extends SbReplacementProvider>(
  Step: new (life: ScreenLife) => Provider,
): Provider => {
  const provider = useDataProvider((life) => new Step(life));
  useScreenTransition({ ...provider.sourceFields, registrationId: provider.flowId });
  return provider;
};
