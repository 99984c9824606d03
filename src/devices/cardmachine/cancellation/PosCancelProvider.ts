import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import { metaOf } from '../../shared/useScreenEvents';
import { PosDataProvider } from '../core/PosDataProvider';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';

/** What closes when the cancellation is left, with every step between these. A task's begins on the journey's entry. */
export const CANCELLATION_SCREENS = [ROUTERS.DevicesInitLanding, ROUTERS.PosCancelScanQR];

/** What the steps of a cancellation share. */
export class PosCancelProvider extends PosDataProvider {
  constructor(life: ScreenLife) {
    super(life, PosFlowConstants.POS_WORK_FLOWS.POS_CANCELLATION);
  }

  /** The fields of a screen's enter and exit events. */
  screenFields() {
    const { merchantId, storeId, flowId } = this;
    const flowIdentifier = this.store.getReverseFlowIdentifier();
    return { flowIdentifier, workFlowType: this.moves.workFlow, merchantId, storeId, flowId };
  }

  /** Those of the steps that ask about the device. */
  deviceFields() {
    return {
      ...this.screenFields(),
      meta: metaOf(this.store.getSourceParams()),
      posDeviceId: this.store.getDeviceId(),
    };
  }

  /** Those of the screens from the confirmation on. */
  outcomeFields() {
    return { ...this.screenFields(), flowIdentifier: this.flowId };
  }

  /** Has a code sent to the merchant, and tells whether it was. */
  async startConsent(funcName: string): Promise<boolean> {
    const answer = await this.ask(
      PosCancelDataSource.initConsent(this.flowId, { merchantId: this.merchantId }),
    );
    if (answer?.success) this.setSessionToken(readText(answer.data, 'sessionId'));
    else if (answer) this.moves.showError(`${funcName}=>failure`, { body: answer.errorMsg });
    return answer?.success ?? false;
  }
}
