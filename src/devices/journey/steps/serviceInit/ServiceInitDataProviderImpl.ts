import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { topScreen } from '../../../../navigation/openScreens';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { CollectionFramework } from '../../../../packages/checkout/shared/CollectionFramework';
import { SERVICES } from '../../../../packages/checkout/shared/checkoutConstants';
import type { ErrorSheet } from '../../../../routing/showErrorModal';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { ownEntry } from '../../../../utils/object';
import { readText, readTexts } from '../../../../utils/read';
import { CollectionFrameworkRepository, runCheckout } from '../../../shared/CollectionFrameworkRepository';
import { EventSource } from '../../../shared/constants/deviceFlowConstants';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { wordsOf } from '../../../shared/deadEnd';
import { Halt } from '../../common/Halt';
import { JourneyParamUtils } from '../../common/JourneyParamUtils';
import { errorHandlerMapping, replacePlaceholders } from '../../common/JourneyUtils';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import { JourneyContexts } from '../../engine/journeyState';
import type { ServiceInitScreen } from '../../engine/stepContract';
import { refuseBack } from '../../engine/stepControllers';
import {
  BuyerType,
  ClientType,
  EntryPoint,
  InstrumentType,
  WorkFlow,
} from '../../shared/DevicesJourneyEnums';

const ServiceInitRepository = {
  activationServiceInit: (clientType: string, workFlowId: string, body: object) =>
    NetworkApiService.post(
      apiPath`apis/meridel/v1/device/pre_fulfillment/${clientType}/${workFlowId}/init`,
      body,
    ),
};

/** The steps that the server wants, or nothing when one of its two lists is missing. */
const readSteps = ({ data }: DeviceAnswer): string[] | undefined =>
  Array.isArray(data.workflowStepTypes) && Array.isArray(data.operationTypes)
    ? [...readTexts(data, 'workflowStepTypes'), ...readTexts(data, 'operationTypes')]
    : undefined;

/** Opens the journey's service, or later its fulfilment, and hands the server's steps to the engine. */
export class ServiceInitDataProviderImpl extends JourneyParamUtils<ServiceInitScreen> {
  readonly halt = new Halt(() => this.leave());
  private readonly isFulfilment = this.params.workFlow === WorkFlow.SERVICE_FULFILLMENT_INIT;

  readonly initializeServiceInit = (): Promise<void> =>
    this.isFulfilment ? this.activationServiceInit() : this.serviceInit();

  goBack(): void {
    if (this.halt.value) this.leave();
    else if (this.isFulfilment) refuseBack();
    else wayOut(this.life);
  }

  override handleError(body: string, extras?: ErrorSheet): void {
    super.handleError(body, this.halt.watch(body, extras));
  }

  private async serviceInit(): Promise<void> {
    const body = this.buildServiceInitPayload();
    if (!body || !this.meta.deviceTypeAlias) return this.fail();
    const request = runCheckout(this.createCheckout(), SERVICES.CREATE_SERVICE, body);
    const answer = await this.ask(request, { needs: 'workflowId' });
    if (!answer) return;
    if (!answer.success) return this.actionHandler(answer) ? undefined : this.fail(answer);

    const workFlowId = readText(answer.data, 'workflowId');
    this.screen.setJourneyMeta(JourneyContexts.WorkFlowContext({ workFlowId, parentWorkFlowId: workFlowId }));
    this.report({ meta: workFlowId, success: true });
    this.goOn(answer);
  }

  private async activationServiceInit(): Promise<void> {
    const body = this.buildServiceInitPayload();
    if (!body) return this.fail();
    const answer = await this.ask(
      ServiceInitRepository.activationServiceInit(ClientType.ZUB, this.meta.workFlowId, body),
      { isBare: true, needs: 'workflowId' },
    );
    if (!answer) return;
    if (!answer.success) return this.actionHandler(answer) ? undefined : this.fail(answer);

    const workFlowId = readText(answer.data, 'workflowId');
    this.report({ meta: workFlowId, success: true });
    this.screen.setJourneyMeta(
      JourneyContexts.WorkFlowContext({ workFlowId, serviceType: this.meta.fulfillmentServiceType }),
    );
    if (!this.actionHandler(answer)) this.goOn(answer);
  }

  private goOn(answer: DeviceAnswer): void {
    const steps = readSteps(answer);
    if (steps) this.screen.processWorkflow(steps);
    else this.fail();
  }

  private buildServiceInitPayload(): object | undefined {
    const { serviceInitStructure } = this.screen;
    const hasType = this.isFulfilment ? this.meta.fulfillmentServiceType : this.meta.serviceType;
    if (hasType && serviceInitStructure) {
      return {
        buyer: this.buyer,
        clientServiceContext: replacePlaceholders(ownEntry(serviceInitStructure, 'structure'), this.meta),
        entryPoint: { type: EntryPoint.GLOBAL },
      };
    }
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SERVICE_INIT_START, {
      workFlow: WorkFlow.SERVICE_INIT,
      errorMsg: hasType ? 'The request structure is missing.' : 'Service type is not defined in store.',
      success: false,
    });
    return undefined;
  }

  /** The fee and the order of this journey go on with it. */
  private createCheckout(): CollectionFramework {
    const { merchantId, storeId, deviceTypeAlias, serviceType } = this.meta;
    return CollectionFrameworkRepository.createCollectionFrameworkInstance({
      entityId: merchantId,
      storeId,
      entityType: BuyerType.MERCHANT,
      productType: deviceTypeAlias,
      paymentSupportHandler: [InstrumentType.DYNAMIC_QR],
      additionalContext: { deviceType: deviceTypeAlias },
      serviceType,
      eventSource: EventSource.REVERSE_PICKUP,
      collectionFrameWorkErrorHandler: this.collectionFrameWorkErrorHandler,
    });
  }

  /** Also hears the failures of the later steps, whose screens lie above this one. */
  private readonly collectionFrameWorkErrorHandler = (error: unknown): void => {
    const { SESSION_EXPIRED } = DmsFlowConstants;
    if (!this.life.isOpen || readText(error, 'data.code') !== SESSION_EXPIRED) return;
    showErrorModal(topScreen(), {
      body: wordsOf(this.life, getConfigErrorCodeMessage(SESSION_EXPIRED)) || 'Session has expired',
      meta: this.serviceMoves.meta('handleError=>failure'),
    });
  };

  private report(fields: object): void {
    this.dispatchEvent(
      this.isFulfilment
        ? AnalyticsEvents.SMART_DEVICE_FULFILMENT_INIT_START
        : AnalyticsEvents.SMART_DEVICE_SERVICE_INIT_START,
      fields,
    );
  }

  private fail(answer?: DeviceAnswer): void {
    const error = errorHandlerMapping(answer);
    this.report({ errorMsg: error.message, success: false });
    this.offer(error, ButtonText.RETRY, this.initializeServiceInit);
  }
}
