/*
 * Turns a device record of unknown shape into the label and value strings that a detail card
 * shows. Values are looked up by path, with dots for nested records, and dates go through one
 * formatter. The device rows come in a fixed order, while the plan rows may be undefined, which
 * fits the optional rows of DetailCard.
 */
import { getDateInDoMMMYYYY } from '../../../../utils/date';
import type { UnknownRecord } from '../../../../utils/object';
import { isRecord } from '../../../../utils/object';
import { readNumber, readShown, readText } from '../../../../utils/read';
import { SB_DEVICE_SERVICE } from '../../shared/constants/SbServiceTexts';

export interface DetailRow {
  label: string;
  value: string;
}

const LABELS = SB_DEVICE_SERVICE.DazezAdiDetails.sectionItemLabels;

/**
 * A date may come as a number or as text. A falsy number such as 0 also falls through to the text.
 */
const readDate = (record: unknown, path: string): string =>
  getDateInDoMMMYYYY(readNumber(record, path) || readText(record, path));

const getBillingPeriod = (period: unknown): string =>
  `${readDate(period, 'fromDate')} - ${readDate(period, 'toDate')}`;

/**
 * The terminal's name wins for the last row; the store's name is used only when the terminal's is
 * empty.
 */
export const readDeviceRows = (device: unknown): DetailRow[] => [
  { label: LABELS.serialNo, value: readText(device, 'deviceId') },
  { label: LABELS.firmwareVersionNo, value: readShown(device, 'firmwareMetaData.version') },
  { label: LABELS.deploymentDate, value: readDate(device, 'mappedOn') },
  { label: LABELS.merchantQR, value: readText(device, 'qrCodeId') },
  { label: LABELS.merchantId, value: readText(device, 'merchantId') },
  { label: LABELS.simNo, value: readShown(device, 'imsiNumber') },
  {
    label: LABELS.deviceMapped,
    value:
      readText(device, 'mappedTerminalDetails.displayName') ||
      readText(device, 'mappedStoreDetails.displayName'),
  },
];

/** None for a device whose record names no plan. */
export const readPlanRows = ({ plandata }: UnknownRecord): DetailRow[] | undefined =>
  isRecord(plandata)
    ? [
        { label: LABELS.yourPlan, value: readShown(plandata, 'planId') },
        { label: LABELS.nextBillDate, value: readDate(plandata, 'nextBillDate') },
        { label: LABELS.prevBillDate, value: readDate(plandata, 'lastBillDate') },
        { label: LABELS.billingPeriod, value: getBillingPeriod(plandata.billPeriod) },
      ]
    : undefined;
