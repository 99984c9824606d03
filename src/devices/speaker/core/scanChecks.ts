import { AppConstants } from '../../../constants/AppConstants';
import { Constants } from '../../../device/scan/Constants';
import { showShortToast } from '../../../host/toast';
import { SIM_ERROR } from '../../shared/constants/deviceFlowTexts';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import type { FlowMoves } from '../../shared/FlowMoves';
import {
  DEVICE_ERROR,
  DEVICE_QR_ERROR_MSG,
  SCAN_SUCCESS,
  SIM_ERROR_BODY,
} from '../shared/constants/SbFlowTexts';

/* What becomes of a scanned code while a speaker or a SIM is put in place. The code is empty for a scan that gave none. */

/** The flows differ in their events and markers. */
interface ScanReport {
  moves: FlowMoves;
  post: (eventType: string, fields: object) => void;
  events: { scanned: string; accepted: string; refused: string };
  /** The first half of the markers. */
  step: string;
}

interface ServiceCheck extends ScanReport {
  /** Gives nothing once the screen has closed. */
  validate: () => Promise<DeviceAnswer | undefined>;
  /** Shows the service's refusal, which may also end the flow. */
  onRefused: (answer: DeviceAnswer, heading: string) => void;
}

/** The service hears of a payment QR only in the next step, with the device's own code. */
export const takePaymentQr = (
  qrCode: string,
  { moves, post, events, step, nextRoute }: ScanReport & { nextRoute: string },
): void => {
  post(events.scanned, { qrCode });
  if (qrCode) {
    post(events.accepted, { qrCode });
    moves.push(nextRoute, `${step}=>success`, { qrCodeId: qrCode });
  } else {
    const errorMsg = Constants.INVALID_QRCODE;
    post(events.refused, { qrCode, errorMsg });
    moves.showError(`${step}=>failure`, { body: errorMsg, actionText: AppConstants.BUTTON_OK });
  }
};

interface CodeKind {
  /** The event field that holds the code. */
  field: string;
  heading: string;
  noCodeText: string;
  /** What the refusal's event says besides, without a code and after the service's "no". */
  noCodeFields: object;
  refusalFields?: object;
}

const checkOf =
  ({ field, heading, noCodeText, noCodeFields, refusalFields }: CodeKind) =>
  async (
    code: string,
    { moves, post, events, step, validate, onRefused }: ServiceCheck,
  ): Promise<DeviceAnswer | undefined> => {
    const scanned = { [field]: code };
    if (!code) {
      post(events.refused, { ...scanned, ...noCodeFields });
      moves.showError(`${step}=>failure`, { heading, body: noCodeText });
      return undefined;
    }
    post(events.scanned, scanned);
    const answer = await validate();
    if (answer?.success) {
      post(events.accepted, scanned);
      showShortToast(SCAN_SUCCESS);
      return answer;
    }
    if (answer) {
      post(events.refused, { ...scanned, ...refusalFields, errorMsg: answer.errorMsg });
      onRefused(answer, heading);
    }
    return undefined;
  };

/* Both give the service's answer when it has accepted the code; after anything else the agent has been told. */

export const checkDeviceCode = checkOf({
  field: 'dazezadiDeviceId',
  heading: DEVICE_ERROR,
  noCodeText: DEVICE_QR_ERROR_MSG,
  noCodeFields: { success: false, errorMsg: DEVICE_QR_ERROR_MSG },
  refusalFields: { success: false },
});

export const checkSimCode = checkOf({
  field: 'qrCode',
  heading: SIM_ERROR,
  noCodeText: SIM_ERROR_BODY,
  noCodeFields: { success: false },
});
