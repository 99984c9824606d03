import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { metaOf, useScreenEvents } from '../../shared/useScreenEvents';
import { SbDataProvider } from '../core/SbDataProvider';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import type { Deployment } from '../shared/runningDeployment';
import { runningDeployment } from '../shared/runningDeployment';
import { SbMappingDataSource } from './SbmappingNetworkHelper';

/** What closes when the deployment is left; the mandate and the survey close as screens between these. */
export const DEPLOYMENT_SCREENS = [ROUTERS.SbBenefits, ROUTERS.SbScanStoreQR, ROUTERS.SbSuccess];

/** What the steps of a deployment share. */
export class SbDeploymentProvider extends SbDataProvider {
  constructor(
    life: ScreenLife,
    readonly deployment = runningDeployment(),
  ) {
    super(life, { workFlow: TQ_WORK_FLOWS.MAPPING });
  }

  get merchantId(): string {
    return this.deployment.merchantId;
  }

  get storeId(): string {
    return this.deployment.storeId;
  }

  get registrationId(): string {
    return this.deployment.registrationId;
  }

  /** What a step has found out: for the later steps, and for the flows that a deployment hands over to. */
  protected keep(found: Partial<Deployment>): void {
    Object.assign(this.deployment, found);
    const { store } = this;
    const { merchantId, storeId, registrationId, deviceId, sourceParams } = found;
    if (merchantId !== undefined) store.setMerchantId(merchantId);
    if (storeId !== undefined) store.setStoreId(storeId);
    if (registrationId !== undefined) store.setRegistrationId(registrationId);
    if (deviceId !== undefined) store.setDeviceId(deviceId);
    if (sourceParams) store.setSourceParams(sourceParams);
  }

  /** Posts an event of the running registration. */
  post(eventType: string, fields: object = {}): void {
    postBulkEvent(eventType, {
      MID: this.merchantId,
      SID: this.storeId,
      registrationId: this.registrationId,
      ...fields,
    });
  }

  /** Orders the speaker's service for the merchant. */
  protected async orderService(): Promise<DeviceAnswer | undefined> {
    const answer = await this.ask(
      SbMappingDataSource.createOrder({ merchantId: this.merchantId }, this.registrationId),
    );
    if (!answer) return undefined;
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_SUBSCRIPTIONACTIVATION_CONFIRMATION, { success, errorMsg });
    return answer;
  }

  /** The fields of a screen's enter and exit events. */
  screenFields(screenName: string) {
    const { merchantId, storeId, registrationId, store } = this;
    return {
      flowIdentifier: store.getMappingFlowIdentifier(),
      screenName,
      workFlowType: TQ_WORK_FLOWS.MAPPING,
      meta: metaOf(this.deployment.sourceParams),
      merchantId,
      storeId,
      registrationId,
    };
  }

  /** Shows a step's failure; after an expired session over the store scan, where the deployment begins again. */
  fail({ isSessionExpired, errorMsg: body }: DeviceAnswer, step: string, heading?: string): void {
    if (isSessionExpired)
      this.moves.failTo(
        { route: ROUTERS.SbScanStoreQR, funcName: `${step}=>sessionExpired` },
        `${step}=>failure`,
        { heading, body },
      );
    else this.moves.showError(`${step}=>failure`, { heading, body });
  }

  /** A waiting screen has no way to try again: it gives way to the step before it, or to `route`. */
  failWait({ isSessionExpired, errorMsg: body }: DeviceAnswer, step: string, route?: string): void {
    const back = isSessionExpired
      ? { route: ROUTERS.SbScanStoreQR, funcName: `${step}=>SESSION_EXPIRED` }
      : { route };
    this.moves.failTo(back, `${step}=>failure`, { body });
  }
}

/** A step's provider, and the step's enter and exit events. */
export const useDeploymentStep = <Provider extends SbDeploymentProvider>(
  screenName: string,
  Step: new (life: ScreenLife) => Provider,
): Provider => {
  const provider = useDataProvider((life) => new Step(life));
  useScreenEvents(provider.screenFields(screenName));
  return provider;
};
