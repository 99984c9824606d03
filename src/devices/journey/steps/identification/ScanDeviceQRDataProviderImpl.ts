import { postEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { isRecord, ownEntry } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import type { DeviceAnswer } from '../../../shared/DeviceAnswer';
import { errorHandlerMapping } from '../../common/JourneyUtils';
import { StepProvider } from '../../common/StepProvider';
import { DmsFlowConstants } from '../../config/DmsFlowConstants';
import { JourneyContexts, readJourneyDevice } from '../../engine/journeyState';
import { DeviceIdentificationDataSource } from './DeviceIdentificationNetworkHelper';

const qrType = DmsFlowConstants.BOTTOM_QR_TYPE;

/** Finds the scanned device and its merchant, and makes sure that they are the task's. */
export class ScanDeviceQRDataProviderImpl extends StepProvider {
  readonly onScanPosDeviceQr = (): void =>
    this.callPostEvent(AnalyticsEvents.SMART_DEVICES_QR_SCAN_CLICKED, { qrType });

  readonly fetchDeviceDetails = async (qrCode: string): Promise<void> => {
    if (!qrCode)
      return this.serviceMoves.showError('onProcessQR=>failure', { body: AppConstants.INVALID_QRCODE });
    const scan = { qrType, qrCode };
    this.callPostEvent(AnalyticsEvents.SMART_DEVICES_QR_SCAN_SUCCESS, scan);

    const answer = await this.send(
      DeviceIdentificationDataSource.fetchDeviceDetails(this.meta.deviceTypeAlias, {
        qrType,
        qrValue: qrCode,
      }),
    );
    if (!answer) return;
    const { data } = answer;
    if (!answer.success || !isRecord(data.mappedStoreDetails)) {
      this.callPostEvent(AnalyticsEvents.SMART_DEVICES_QR_SCAN_RESOLUTION_FAILURE, scan);
      return this.handleErrorCode(errorHandlerMapping(answer));
    }

    const deviceId = readText(data, 'deviceId');
    const res = {
      merchantId: readText(data, 'merchantId'),
      storeId: readText(data, 'mappedStoreDetails.id'),
    };
    if (!this.isStoreMatchesTaskEntity({ res, sourceParams: this.params.taskParams })) {
      return this.refuseDevice('onStoreMisMatchTaskEntity', 'INVALID_SCAN_QR_FOR_TASK', {
        taskMerchantId: this.text('taskParams.merchantId'),
        taskStoreId: this.text('taskParams.storeId'),
        ...res,
      });
    }

    this.callPostEvent(AnalyticsEvents.SMART_DEVICES_QR_SCAN_RESOLUTION_SUCCESS, {
      ...scan,
      MID: res.merchantId,
      SID: res.storeId,
      posDeviceId: deviceId,
    });
    this.screen.setJourneyMeta(
      JourneyContexts.DeviceContext({ ...readJourneyDevice(data.deviceVariantMeta), deviceId }),
    );
    this.screen.setJourneyMeta(JourneyContexts.MerchantContext(res));
    const merchant = await this.send(
      DeviceIdentificationDataSource.getMerchantDetails(res.merchantId, res.storeId),
    );
    if (merchant) this.onPosMerchantResponse(merchant, deviceId);
  };

  private onPosMerchantResponse(answer: DeviceAnswer, smartDeviceId: string): void {
    const { data } = answer;
    if (!answer.success || !isRecord(ownEntry(answer.body, 'data'))) {
      this.fail(answer, AnalyticsEvents.SMART_DEVICE_FETCH_MERCHANT_DETAILS_FAILURE, {
        workflowId: this.meta.workFlowId,
      });
      return;
    }

    this.screen.setJourneyMeta(
      JourneyContexts.MerchantContext({ phoneNumber: readText(data, 'phoneNumber') }),
    );
    const taskDeviceId = this.text('taskParams.deviceId');
    if (!taskDeviceId || taskDeviceId === smartDeviceId) {
      this.onComplete();
      return;
    }
    const merchantId = readText(data, 'merchantId');
    const storeId = readText(data, 'stores[0].storeId');
    this.refuseDevice('POS_WRONG_DEVICE_ATTEMPTED', 'INVALID_TROUBLESHOOT_TASK', {
      MID: merchantId,
      SID: storeId,
      merchantId,
      storeId,
      taskDeviceId,
      smartDeviceId,
    });
  }

  private refuseDevice(funcName: string, errorCode: string, fields: object): void {
    this.callPostEvent(AnalyticsEvents.SMART_DEVICES_DEVICE_IDENTIFICATION_WRONG_DEVICE_ATTEMPTED, {
      taskInstanceId: this.text('taskParams.taskInstanceId'),
      ...fields,
    });
    this.moves.showError(funcName, { body: getConfigErrorCodeMessage(errorCode) });
  }

  /** These go out at once, not in bulk. */
  private callPostEvent(eventName: string, fields: object): void {
    const { merchantId, storeId, serviceType, deviceType } = this.meta;
    postEvent(eventName, {
      eventData: {
        merchantId,
        storeId,
        sourceParamMId: this.text('taskParams.merchantId'),
        sourceParamSId: this.text('taskParams.storeId'),
        workFlow: this.params.workFlow,
        workFlowType: serviceType,
        deviceType,
        ...fields,
      },
    });
  }
}
