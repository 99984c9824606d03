/*
 * Turns a raw scan into one result shape and posts it as an event. `scanResult` accepts any input,
 * `classify` sorts out failures and barcodes, and `classifyQR` tells raw, own and competitors'
 * codes apart by the types the caller accepts. What fits none of these ends as `INVALID`.
 */
import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { isRecord } from '../../utils/object';
import { Constants } from './Constants';
import { getProviderName, getQRAndPsp, getQRCode, isQRInternal, type QRAndPsp } from './paymentLink';

export interface ScanResult {
  success: boolean;
  type?: string;
  /** The payee's name for a competitor's code, "QR_CODE" for our own, else empty. */
  category?: string;
  data?: string | QRAndPsp;
  /** The code's key value; for our own payment codes what the caller passed through. */
  code?: unknown;
  uri?: string;
  errorMsg?: string;
}

const INVALID: ScanResult = { success: false, errorMsg: Constants.INVALID_QRCODE };

const errorText = (error: string): string => {
  // A map of the own entries finds nothing for inherited names such as "toString", which plain
  // indexing would. Names of entries that are not text, such as 'ALL_QR_TYPES', are returned as
  // they came.
  const text: unknown = new Map<string, unknown>(Object.entries(Constants)).get(error);
  return typeof text === 'string' ? text : error;
};

const classifyQR = (uri: string, types: readonly string[], passThrough: unknown): ScanResult => {
  const address = getQRCode(uri);
  // Comes first, so a caller that accepts raw codes gets one even for our own payment links.
  if (types.includes(Constants.QRCODE)) {
    // 'SIM-1' is no payment link, so the text itself becomes the code.
    const code = address || uri;
    return { success: true, type: Constants.QRCODE, category: '', data: code, code, uri };
  }
  // Stays falsy without an address or when the address has no "@".
  const qrAndPsp = address && getQRAndPsp(address);
  const acceptsOwn = types.includes(Constants.INTERNAL_QRCODE) || types.includes(Constants.DAZEZADI_QRCODE);
  if (qrAndPsp && acceptsOwn && isQRInternal(qrAndPsp.psp)) {
    // A single accepted type is reported back as given; with several, the result is the general
    // internal type.
    const [type = Constants.INTERNAL_QRCODE, ...further] = types;
    return {
      success: true,
      type: further.length === 0 ? type : Constants.INTERNAL_QRCODE,
      category: Constants.QRCODE,
      data: qrAndPsp,
      code: passThrough,
      uri,
    };
  }
  const provider = getProviderName(uri);
  // `getProviderName` gives false for our own merchant name, which keeps such codes from passing
  // as a competitor's.
  if (provider && address && types.includes(Constants.COMPETITION_QRCODE)) {
    return {
      success: true,
      type: Constants.COMPETITION_QRCODE,
      category: provider,
      data: uri,
      code: address,
    };
  }
  return INVALID;
};

const classify = (
  scan: Record<string, unknown>,
  types: readonly string[],
  passThrough: unknown,
): ScanResult => {
  const { success, uri, format, error } = scan;
  if (success !== true) {
    return typeof error === 'string' && error ? { success: false, errorMsg: errorText(error) } : INVALID;
  }
  if (typeof uri !== 'string' || !uri) return INVALID;
  // A QR code when only barcodes are accepted falls through, and then fails the barcode format
  // test too.
  if (format === Constants.QR_CODE_FORMAT && types.some((type) => Constants.ALL_QR_TYPES.includes(type))) {
    return classifyQR(uri, types, passThrough);
  }
  const isBarcode = typeof format === 'number' && Constants.BAR_CODE_FORMATS.includes(format);
  return isBarcode && types.includes(Constants.BARCODE)
    ? { success: true, type: Constants.BARCODE, category: '', data: uri, code: uri, uri }
    : INVALID;
};

/** What a raw scan is, judged by the code types that the caller accepts. */
export const scanResult = (
  rawScan: unknown,
  requiredTypes?: readonly string[] | null,
  passThrough?: unknown,
): ScanResult => {
  const scan = isRecord(rawScan) ? rawScan : {};
  const result = classify(scan, requiredTypes ?? [], passThrough);
  // Runs for failures as well; missing texts are sent as "", while a format that is no number is
  // left out.
  postBulkEvent(AnalyticsEvents.SCAN_RESULTS, {
    success: result.success,
    uri: scan.uri ?? '',
    qrType: result.type ?? '',
    ...(typeof scan.format === 'number' && { format: scan.format }),
    errorMsg: result.errorMsg ?? '',
    scanRequiredTypes: JSON.stringify(requiredTypes ?? []),
  });
  return result;
};
