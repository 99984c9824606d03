import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { metaOf } from '../../shared/useScreenEvents';
import { PosDataProvider } from '../core/PosDataProvider';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosRegistrationDataSource } from './PosRegistrationNetworkHelper';

/** What closes when the sale is left, with every step between these. */
export const SALE_SCREENS = [ROUTERS.PosScanStoreQR, ROUTERS.PosSuccess];

/** What the steps of a sale share. */
export class PosRegistrationProvider extends PosDataProvider {
  constructor(life: ScreenLife) {
    super(life, PosFlowConstants.POS_WORK_FLOWS.POS_REGISTRATION);
  }

  get flowIdentifier(): string {
    return this.store.getMappingFlowIdentifier();
  }

  /** Posts an event of the running registration. */
  report(eventType: string, fields: object = {}): void {
    this.post(eventType, { registrationId: this.flowId, flowIdentifier: this.flowIdentifier, ...fields });
  }

  /** Turns the registration that the merchant has agreed to into an order. */
  async createOrder(): Promise<DeviceAnswer | undefined> {
    const { merchantId, flowId } = this;
    const answer = await this.ask(PosRegistrationDataSource.createOrder({ merchantId }, flowId));
    if (!answer) return undefined;
    const { success, errorMsg } = answer;
    this.report(AnalyticsEvents.POS_SUBSCRIPTIONACTIVATION_CONFIRMATION, { success, errorMsg });
    return answer;
  }

  /** The fields of a screen's enter and exit events, while the stored registration is still an earlier one. */
  screenFields(params: unknown) {
    const { merchantId, storeId, flowIdentifier } = this;
    return { meta: metaOf(params), workFlowType: this.moves.workFlow, merchantId, storeId, flowIdentifier };
  }

  /** Those of the screens after the registration has been opened. */
  orderFields() {
    const { meta: _meta, ...fields } = this.screenFields(undefined);
    return { ...fields, registrationId: this.flowId };
  }

  /** Shows a step's failure; after an expired session over the store scan, where the sale begins again. */
  fail({ isSessionExpired, errorMsg: body }: DeviceAnswer, step: string, expiry = 'SESSION_EXPIRED'): void {
    const funcName = `${step}=>failure`;
    if (isSessionExpired)
      this.moves.failTo({ route: ROUTERS.PosScanStoreQR, funcName: `${step}=>${expiry}` }, funcName, {
        body,
      });
    else this.moves.showError(funcName, { body });
  }

  /** For a step that cannot work without what has failed: it closes with the sheet. */
  failAndLeave(
    body: string | undefined,
    funcName: string,
    closing = 'onClose',
    trackedAs?: ErrorSheet['trackedAs'],
  ): void {
    this.moves.showError(funcName, { body, trackedAs, onClose: () => this.moves.backTo(undefined, closing) });
  }

  giveUp(funcName: string): void {
    this.moves.backTo(ROUTERS.PosLanding, funcName, { flow: SALE_SCREENS });
  }
}
