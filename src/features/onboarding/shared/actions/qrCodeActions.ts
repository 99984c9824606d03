import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { awaitAgentFix } from '../../../../device/locationActions';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { handleGenericError } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RestResult } from '../../../../net/types';
import type { RequestAction } from '../../../../session/framedRequest';
import {
  framedRequest,
  successWith,
  toastGenericError,
  toastRefusal,
  toastThen,
  unlessHandled,
} from '../../../../session/framedRequest';
import { closeAddNotificationModal } from '../../../../store/ModalActions';
import type { QRCodeEntry } from '../../../../store/reducers/currentMerchantSlices';
import { getObjectValue, isNullOrEmptyObject, successToStatus } from '../../../../utils/object';
import { readFlag, readText } from '../../../../utils/read';
import { removeFromNotificationList } from './qrListActions';
import { FOS_APP, ONBOARDING } from './servicePaths';

export interface QRAssignment {
  merchantId: string;
  storeId: string;
  /** The part of the payment address after the at sign. */
  psp: string;
}

/** A refusal with words of its own, other than the one that signs the agent out. */
const isCallersToHandle = (result: RestResult): boolean =>
  Boolean(result.error?.errorMsg) &&
  getConfigErrorCodeMessage(readText(result.data, 'code')) !== getConfigErrorCodeMessage('UNAUTHORIZED');

/**
 * Assigns a scanned code to a store, with the agent's position. The callback gets the answer's data, or the whole result
 * of a refusal to show.
 */
export const addNewQRPOS = (
  type: string,
  code: string,
  assignment: QRAssignment,
  _qrList: unknown,
  callback?: (success: boolean, dataOrResult?: unknown) => void,
): RequestAction =>
  framedRequest({
    name: 'addNewQRPOS',
    about: { merchantId: assignment.merchantId },
    isChange: true,
    send: async () => {
      const request = { ...assignment, ...(await awaitAgentFix()) };
      return NetworkApiService.post(apiPath`${FOS_APP}/${type}/${code}/assign`, request);
    },
    onSuccess: (data) => callback?.(true, data),
    onRefusal: unlessHandled((result) => {
      // A refusal with status 200 has no error record, and must not pass in silence.
      if (!result.error || isCallersToHandle(result)) callback?.(false, result);
    }),
    onException: () => {
      toastGenericError();
      callback?.(false);
    },
  });

export interface ReceiverChannel {
  channelType: string;
  /** The phone number or e-mail address. */
  endPoint: string;
  profileType: string;
}

/** Has a passcode sent to a new receiver. The callback gets the data with the `token`, or the refused result. */
export const sendNROTP = (
  source: string,
  request: ReceiverChannel,
  callback?: (success: boolean, dataOrResult: unknown) => void,
): RequestAction =>
  framedRequest({
    name: 'sendNROTP',
    send: () => NetworkApiService.post(`${ONBOARDING}/v4/fos-app/otp/send`, request),
    isSuccess: successWith('data.token'),
    onSuccess: (data) => callback?.(true, data),
    onRefusal: unlessHandled((result) => {
      callback?.(false, result);
      handleGenericError(result);
    }),
    afterAnswer: (result) =>
      postBulkEvent(AnalyticsEvents.SEND_NR_VERIFICATION_OTP, {
        status: successToStatus(readFlag(result.data, 'success')),
        source,
        profileType: request.profileType,
      }),
  });

/** The callback gets the new receiver, the refused result or, after an exception, the general sentence. */
export const addNotification =
  (
    type: string,
    receiver: ReceiverChannel & { token: string; otp: string },
    _qrList: unknown,
    qrName: string,
    callback?: (success: boolean, outcome: unknown) => void,
  ): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'addNotification',
        send: () =>
          NetworkApiService.post(apiPath`${ONBOARDING}/v4/fos-app/${type}/${qrName}/notification`, receiver),
        isSuccess: successWith('data.enabled'),
        onSuccess: (data) => {
          dispatch(closeAddNotificationModal());
          callback?.(true, data);
        },
        onRefusal: unlessHandled((result) => {
          handleGenericError(result);
          callback?.(false, result);
        }),
        onException: () => callback?.(false, getConfigErrorCodeMessage('GENERIC_ERROR')),
      }),
    );

/** After a success `qrList` is stored as the callback has left it: hand in a copy, never the store's own list. */
export const removeNotification =
  (
    type: string,
    receiver: object,
    qrList: QRCodeEntry[],
    qrName: string,
    callback?: (success: true) => void,
  ): RequestAction =>
  (dispatch, getState) => {
    const { merchantId, currentStoreId: storeId } = getState().currentMerchantDetails;
    return dispatch(
      framedRequest({
        name: 'removeNotification',
        about: { merchantId, storeId },
        isChange: true,
        send: () =>
          NetworkApiService.put(apiPath`${FOS_APP}/${type}/${qrName}/notification/deactivate`, receiver),
        onSuccess: () => {
          callback?.(true);
          dispatch(removeFromNotificationList(qrList, type));
          showLongToast(AppConstants.NOTIFICATION_DELETED);
        },
      }),
    );
  };

export interface CompetitorQR {
  merchantId: string;
  storeId: string;
  providerName: string;
  qrContent: string;
  vpa: string;
  latitude?: number;
  longitude?: number;
}

export const addCompetitorQR = (
  competitorQR: CompetitorQR,
  callback: (success: boolean) => void,
): RequestAction =>
  framedRequest({
    name: 'addCompetitorQR',
    send: () => NetworkApiService.post(`${ONBOARDING}/v1/fos-app/competitor/qrcode`, competitorQR),
    onSuccess: () => callback(true),
    onRefusal: (result) => {
      toastRefusal(result);
      callback(false);
    },
    onException: () => callback(false),
  });

/** The callback gets the profile's `leadAlert`, or a text to show. */
export const checkCompetitorQR = (
  vpa: string,
  callback?: (success: boolean, alertOrText: unknown) => void,
): RequestAction =>
  framedRequest({
    name: 'checkCompetitorQR',
    send: () => NetworkApiService.get(apiPath`${ONBOARDING}/v1/fos-app/competitor/profile/${vpa}`),
    isSuccess: successWith('data'),
    onSuccess: (data) => callback?.(true, getObjectValue(data, 'leadAlert')),
    onRefusal: (result) => {
      if (isNullOrEmptyObject(result.data)) {
        toastThen(() => callback?.(false, ''))(result);
      } else {
        callback?.(false, AppConstants.COMPETITION_QR_NOT_AVAILABLE);
      }
    },
    onException: () => callback?.(false, ''),
  });

export const postQRPSPDetails = (details: object, callback?: (success: boolean) => void): RequestAction =>
  framedRequest({
    name: 'postQRPSPDetails',
    send: () => NetworkApiService.post(`${FOS_APP}/qrcode/addQrDetails`, details),
    onSuccess: () => {
      showLongToast(AppConstants.QR_DETAIL_CAPTURED);
      callback?.(true);
    },
    onRefusal: toastThen((result) => {
      if (isCallersToHandle(result)) callback?.(false);
    }),
    onException: () => {
      toastGenericError();
      callback?.(false);
    },
  });
