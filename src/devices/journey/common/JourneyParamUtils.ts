import { postBulkEvent } from '../../../analytics/postEvent';
import { errorHandler } from '../../../errors/errorHandler';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import { isNull, ownEntry } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { type DeviceAnswer, isSessionExpiry } from '../../shared/DeviceAnswer';
import { FlowMoves } from '../../shared/FlowMoves';
import { SmartDeviceBaseDataProvider } from '../../shared/SmartDeviceBaseDataProvider';
import type { ListSource } from '../../shared/useStepList';
import { watchRiskContext } from '../../shared/watchRiskContext';
import { ButtonText } from '../config/DmsFlowConstants';
import type { JourneyMetaModel } from '../engine/journeyState';
import { getSourceScreen, leaveJourney } from '../engine/leaveJourney';
import type { JourneyScreen, StepScreen, StepSettings } from '../engine/stepContract';
import { ActionType, BuyerType } from '../shared/DevicesJourneyEnums';
import type { JourneyError } from './JourneyUtils';
import { errorHandlerMapping, messageOf } from './JourneyUtils';

/** What a provider reads for a field that the journey doesn't know yet. */
const EMPTY_META = {
  merchantId: '',
  storeId: '',
  deviceId: '',
  deviceType: '',
  deviceTypeAlias: '',
  cadraDeviceType: '',
  serviceType: '',
  fulfillmentServiceType: '',
  workFlowId: '',
  parentWorkFlowId: '',
  flowIdentifier: '',
  fulfilmentReferenceId: '',
  subscriptionId: '',
};

/** The root of the steps' providers: what they know of the journey, and how they report, fail and leave. */
export class JourneyParamUtils<
  Screen extends JourneyScreen = StepScreen,
> extends SmartDeviceBaseDataProvider {
  readonly params: StepSettings;
  /** The journey as it stood when the screen opened. */
  readonly meta: JourneyMetaModel & typeof EMPTY_META;
  /** Like `moves`, with the service type in each marker. */
  readonly serviceMoves: FlowMoves;

  constructor(
    life: ScreenLife,
    protected readonly screen: Screen,
  ) {
    super(life, screen.params.workFlow);
    this.params = screen.params;
    const known = Object.entries(this.params.journeyMeta).filter(([, value]) => !isNull(value));
    this.meta = { ...EMPTY_META, ...Object.fromEntries(known) };
    this.serviceMoves = new FlowMoves(life, this.params.workFlow, this.meta.serviceType);
  }

  /** A text of the screen's settings. */
  text(path: string): string {
    return readText(this.params, path);
  }

  protected get buyer() {
    return { buyerType: BuyerType.MERCHANT, merchantId: this.meta.merchantId, storeId: this.meta.storeId };
  }

  /** For the services whose bodies may lack `success`. */
  protected send(request: Promise<RestResult>): Promise<DeviceAnswer | undefined> {
    return this.ask(request, { isBare: true });
  }

  dispatchEvent(eventName: string, fields: object = {}): void {
    const { merchantId, deviceId, storeId, serviceType, deviceType, workFlowId, flowIdentifier } = this.meta;
    postBulkEvent(eventName, {
      merchantId,
      smartDeviceId: deviceId,
      storeId,
      workFlowType: serviceType,
      deviceType,
      registrationId: workFlowId,
      flowIdentifier,
      workFlow: this.params.workFlow,
      // An answer may come when the agent has left for another merchant.
      ...(!this.life.isOpen && { MID: merchantId, SID: storeId }),
      ...fields,
    });
  }

  handleError(body: string, extras: ErrorSheet = {}): void {
    this.serviceMoves.showError('handleError=>failure', { body, trackedAs: 'navigate', ...extras });
  }

  handleErrorCode(error: JourneyError, extras?: ErrorSheet): void {
    const message = messageOf(error);
    this.handleError(message, this.wayOnAfter(message, extras));
  }

  /** After the end of the merchant's session no retry helps: the one way on leads out of the journey. */
  protected wayOnAfter(message: string, offered: ErrorSheet = {}): ErrorSheet {
    if (!isSessionExpiry(message) || offered.actionText === ButtonText.CONTINUE) return offered;
    const leave = () => this.leave('handleError=>sessionExpired');
    return { actionText: ButtonText.CONTINUE, isCancellable: false, action: leave, onDismiss: leave };
  }

  /** Shows a failure with the one way on. */
  protected offer(error: JourneyError, actionText: string, action: () => unknown): void {
    this.handleErrorCode(error, { actionText, isCancellable: false, action });
  }

  /** Shows the most urgent of the actions that a service may send in place of a result. False when it sent none. */
  protected actionHandler({ data }: DeviceAnswer): boolean {
    const actions = readList(data, 'actions');
    if (actions.length === 0) return false;
    const action = actions.find((candidate) => ownEntry(candidate, 'priority') === 0) ?? actions[0];
    const error = { errorCode: readText(action, 'errorCode'), message: readText(action, 'message') };
    if (readText(action, 'actionType') === ActionType.TERMINAL) {
      this.offer(error, ButtonText.CONTINUE, () => this.leave('actionHandler=>TERMINAL'));
    } else {
      this.handleErrorCode(error);
    }
    return true;
  }

  leave(funcName?: string, target = getSourceScreen(this.params)): void {
    leaveJourney(this.life, target, this.serviceMoves.meta(funcName));
  }

  /** A list that the step loads. Nothing is asked without the values that its path `needs`. */
  protected listOf(
    needs: readonly string[],
    request: () => Promise<RestResult>,
    retriesWithout = false,
  ): ListSource {
    const canAsk = needs.every(Boolean);
    return {
      request: canAsk ? request : () => errorHandler(undefined),
      onFailure: (answer, retry) =>
        canAsk || retriesWithout
          ? this.offer(errorHandlerMapping(answer), ButtonText.RETRY, retry)
          : this.handleErrorCode(errorHandlerMapping()),
    };
  }

  /** Asks for a position without waiting for it. What it returns gives the host's risk context with the fix, if one has come. */
  protected fetchLocation(): () => Promise<string | undefined> {
    const riskContext = watchRiskContext(this.life);
    return () => riskContext().catch(() => undefined);
  }
}
