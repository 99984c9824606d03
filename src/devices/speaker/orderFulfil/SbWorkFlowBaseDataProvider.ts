import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { FlowMoves } from '../../shared/FlowMoves';
import { SmartDeviceBaseDataProvider } from '../../shared/SmartDeviceBaseDataProvider';
import { metaOf } from '../../shared/useScreenEvents';
import { SbDataStore } from '../core/SbDataStore';
import { ActionType, EntityType } from '../core/SbOrderConstants';
import type { ServiceAction } from '../core/ServiceAction';
import { actionMessage } from '../core/ServiceAction';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import type { SbImageType } from '../shared/constants/SbFlowImages';
import { SB_VARIANT_IMAGES } from '../shared/constants/SbFlowImages';
import { SbWorkFlowDataSource } from './SbWorkFlowDataSource';
import { SmartDeviceJourneyFlow } from './SmartDeviceJourneyFlow';

const workFlowType = TQ_WORK_FLOWS.ORDER_FULFILLMENT;

/** What the screens of a fulfilment share. Its own values are those of `flow`; `store` has the source and the variant. */
export class SbWorkFlowBaseDataProvider extends SmartDeviceBaseDataProvider {
  readonly flow = SbWorkFlowDataSource.getInstance();
  readonly store = SbDataStore.getInstance();
  /** The moves that the reports count under the deployment's tag. */
  readonly mappingMoves: FlowMoves;

  constructor(life: ScreenLife) {
    super(life, workFlowType);
    this.mappingMoves = new FlowMoves(life, TQ_WORK_FLOWS.MAPPING);
  }

  get journey(): SmartDeviceJourneyFlow {
    return SmartDeviceJourneyFlow.getInstance(this.getWorkFlowId());
  }

  getWorkFlowId(): string {
    return this.flow.getWorkFlowDetails().workflowId;
  }

  getBuyerContext() {
    return {
      buyerType: EntityType.MERCHANT,
      merchantId: this.flow.getMerchantId(),
      storeId: this.flow.getStoreId(),
    };
  }

  getEventMeta() {
    return {
      MID: this.flow.getMerchantId(),
      SID: this.flow.getStoreId(),
      registrationId: this.getWorkFlowId(),
      flowIdentifier: this.flow.getEventFlowIdentifier(),
    };
  }

  /** Posts an event of the running fulfilment. */
  post(eventType: string, fields: object = {}): void {
    postBulkEvent(eventType, { workFlowType, ...this.getEventMeta(), ...fields });
  }

  postStepResolved(stepName: string, { success, errorMsg }: DeviceAnswer, fields: object = {}): void {
    this.post(AnalyticsEvents.TQ_ORDER_FULFILLMENT_STEP_RESOLVED, { ...fields, stepName, success, errorMsg });
  }

  pictureOf(type: SbImageType): string | undefined {
    return SB_VARIANT_IMAGES[this.store.getTQVariant()]?.[type];
  }

  handleError(body: string | undefined, heading?: string): void {
    this.mappingMoves.showError('handleError', { heading, body });
  }

  /** With `isStepOver` a fulfilment that may go on does so one screen back. */
  handleErrorAction(action: ServiceAction, isStepOver = false): void {
    const body = actionMessage(action);
    if (action.actionType === ActionType.TERMINAL) this.startOver({ body });
    else if (isStepOver) this.mappingMoves.failTo({}, 'handleError', { body });
    else this.handleError(body);
  }

  /** Shows a failure over the order's details, where the fulfilment begins again. */
  startOver(sheet: ErrorSheet, moves = this.mappingMoves, funcName = 'handleError'): void {
    const route = this.journey.journeyRoutes.sessionExpiryRoute;
    moves.failTo({ route, funcName: 'redirectToSessionExpiry' }, funcName, sheet);
  }
}

/** A step's provider, and the step's enter and exit events. */
export const useFulfilmentStep = <Provider extends SbWorkFlowBaseDataProvider>(
  Step: new (life: ScreenLife) => Provider,
): Provider => {
  const provider = useDataProvider((life) => new Step(life));
  useScreenTransition({
    workFlowType,
    meta: metaOf(provider.store.getSourceParams()),
    ...provider.getEventMeta(),
  });
  return provider;
};
