/*
 * Runs `scanResult` over a table of raw scans, accepted types and expected results. It also checks
 * that every case, failures included, posts one event that is not refused.
 */
import { remote } from '../../../dev/host/remoteControl';
import { refusedEvents } from '../../../test/events';
import { AppDefaultConfig } from '../../config/families/general/AppDefaultConfig';
import { scanResult } from './scanResult';

/**
 * Taken from the default configuration, so that `isQRInternal` recognises the address in `OWN`.
 */
const [ownSuffix] = AppDefaultConfig.config.generalConfig.SUPPORTED_PSP_LIST;
const OWN = `upi://pay?pa=shop1@${ownSuffix}&pn=ZorvaneMerchant`;
const FOREIGN = 'upi://pay?pa=shop2@other&pn=Tea%20Stall';
/**
 * A foreign suffix with our own merchant name: neither our code nor a competitor's, so it ends as
 * invalid.
 */
const FOREIGN_OWN_NAME = 'upi://pay?pa=shop2@other&pn=ZorvaneMerchant';
const INVALID = { success: false, errorMsg: 'Invalid QR or Barcode. Please scan a different one' };
const LOW_MEMORY = 'Low Device Memory: Clear up memory space in your device';
const storeCodes = [{ id: 'qr1' }];

const qr = (uri: string) => ({ success: true, uri, format: 256 });
/**
 * The address comes split in `data`, while `code` is the caller's passed-through value.
 */
const own = (type: string) => ({
  success: true,
  type,
  category: 'QR_CODE',
  data: { code: 'shop1', psp: ownSuffix },
  code: storeCodes,
  uri: OWN,
});
/**
 * A raw code keeps the address whole, or the full text where there is no payment link.
 */
const raw = (uri: string, code: string) => ({
  success: true,
  type: 'QR_CODE',
  category: '',
  data: code,
  code,
  uri,
});
/**
 * The category keeps the name's percent encoding, and the link stands in `data` instead of `uri`.
 */
const competitor = {
  success: true,
  type: 'COMPETITION_QRCODE',
  category: 'Tea%20Stall',
  data: FOREIGN,
  code: 'shop2@other',
};
const barcode = { success: true, type: 'BAR_CODE', category: '', data: '123', code: '123', uri: '123' };

test.each<[string, unknown, string[] | undefined, object]>([
  ['own code', qr(OWN), ['DAZEZADI_QRCODE'], own('DAZEZADI_QRCODE')],
  ['own code, two types', qr(OWN), ['DAZEZADI_QRCODE', 'COMPETITION_QRCODE'], own('INTERNAL_QRCODE')],
  ['raw code before all', qr(OWN), ['INTERNAL_QRCODE', 'QR_CODE'], raw(OWN, `shop1@${ownSuffix}`)],
  ['raw code, no payment link', qr('SIM-1'), ['QR_CODE'], raw('SIM-1', 'SIM-1')],
  ["competitor's code", qr(FOREIGN), ['COMPETITION_QRCODE'], competitor],
  ["competitor's code, own wanted", qr(FOREIGN), ['INTERNAL_QRCODE'], INVALID],
  ['own payee name', qr(FOREIGN_OWN_NAME), ['COMPETITION_QRCODE'], INVALID],
  ['capitals', qr('UPI://pay?pa=a@b&pn=C'), ['COMPETITION_QRCODE'], INVALID],
  ['QR, only barcodes wanted', qr(OWN), ['BAR_CODE'], INVALID],
  ['barcode', { success: true, uri: '123', format: 32 }, ['BAR_CODE'], barcode],
  ['unknown format', { success: true, uri: '123', format: 2 }, ['BAR_CODE', 'QR_CODE'], INVALID],
  ['empty text', qr(''), ['QR_CODE'], INVALID],
  [
    'known error',
    { success: false, error: 'VISION_NON_OPERATIONAL' },
    [],
    { success: false, errorMsg: LOW_MEMORY },
  ],
  [
    'error named as a constant that is no text',
    { success: false, error: 'ALL_QR_TYPES' },
    [],
    { success: false, errorMsg: 'ALL_QR_TYPES' },
  ],
  ['failure without error', { success: false }, [], INVALID],
  ['nothing', undefined, undefined, INVALID],
])('%s', (_name, scan, types, expected) => {
  expect(scanResult(scan, types, storeCodes)).toEqual(expected);
  expect(remote.events('SCAN_RESULTS')).toHaveLength(1);
  expect(refusedEvents()).toEqual([]);
});
