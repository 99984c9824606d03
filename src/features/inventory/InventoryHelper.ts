import dayjs from 'dayjs';
import { AppServerTime } from '../../context/AppServerTime';
import type { ScanResult } from '../../device/scan/scanResult';
import { getErrorMsg } from '../../errors/getErrorMsg';
import { isUnanswered } from '../../net/resultHandlers';
import type { ColorToken } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import type { DateValue } from '../../utils/date';
import { formatWith, fromNow, isDate } from '../../utils/date';
import { getObjectValue, setDefaultKey } from '../../utils/object';
import { readNumber, readText } from '../../utils/read';
import { InventoryConstants } from './InventoryConstants';
import { InventoryStrings } from './InventoryStrings';

const { DEFAULT, TAG_BG_COLOR, TAG_TEXT_COLOR, DATE_FORMAT_DD_MMM_YY } = InventoryConstants;

export const getTagBgColor = setDefaultKey<ColorToken>(TAG_BG_COLOR, DEFAULT);

export const getTextColor = setDefaultKey<ColorToken>(TAG_TEXT_COLOR, DEFAULT);

/** The service sends epoch milliseconds or a date text. */
export const readInstant = (record: unknown, path: string): DateValue | undefined => {
  const value = getObjectValue(record, path);
  return (typeof value === 'number' || typeof value === 'string') && isDate(value) ? value : undefined;
};

/** Whether a call failed without a word on the matter: nothing is then known of the device or agent it was about. */
const hasNoAnswer = (failure: unknown): boolean =>
  isUnanswered({ data: getObjectValue(failure, 'data'), status: readNumber(failure, 'status') });

/** The sentence for a failed call. `refusal` stands for a "no" without words. */
export const refusalMsg = (failure: unknown, refusal: string): string =>
  getErrorMsg(failure, hasNoAnswer(failure) ? undefined : refusal);

/** The text of a device's label: of a QR code all of it, even when it reads as a payment link. */
export const deviceScanSuccessData = (result?: ScanResult): string | undefined => {
  if (!result) return undefined;
  if ([result.type, readText(result.data, 'type')].includes(InventoryConstants.QRCODE)) return result.uri;
  return readText(typeof result.data === 'string' ? result : result.data, 'code');
};

export const variantTxtString = (variant?: string, brand?: string): string | undefined =>
  variant && brand ? `${variant} | ${brand}` : variant;

export const getUpdateAtDate = (instant?: DateValue): string =>
  instant ? formatWith(instant, DATE_FORMAT_DD_MMM_YY) : '';

export const calculateTimeSinceUpdated = (instant?: DateValue): string => (instant ? fromNow(instant) : '');

export const getTransferDate = (instant: DateValue): string =>
  formatWith(instant, `hh:mm A | ${DATE_FORMAT_DD_MMM_YY}`);

export const getAuditDueDateTxt = (
  auditDueBy?: DateValue,
  lastOwnershipClaimedAt?: DateValue,
): { dueDay: string; color: ColorToken | '' } => {
  const { LAST_AUDIT, AUDIT_DUE_TODAY, AUDIT_DUE_ON } = InventoryStrings.AUDIT_INVENTORY;
  if (!auditDueBy) {
    return { dueDay: lastOwnershipClaimedAt ? LAST_AUDIT + fromNow(lastOwnershipClaimedAt) : '', color: '' };
  }
  return dayjs(auditDueBy).diff(AppServerTime.getAppDate(), 'day') <= InventoryConstants.AUDIT_OVERDUE_DATE
    ? { dueDay: AUDIT_DUE_TODAY, color: Color.Tag.error }
    : { dueDay: AUDIT_DUE_ON + getUpdateAtDate(auditDueBy), color: Color.Text.medium };
};

/** The other party of a request; in the history always the giver. */
export const getReqReceiveAgentName = (
  requestType: unknown,
  request?: { toEntityName: string; fromEntityName: string },
): string | undefined =>
  requestType === InventoryConstants.RECEIVED_REQUESTS ? request?.toEntityName : request?.fromEntityName;

export const maskString = (text: string): string => `xxxx${text.slice(-4)}`;
