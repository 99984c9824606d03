import { imageUrl } from '../../constants/deploymentSettings';
import type { UnknownRecord } from '../../utils/object';
import { isRecord, ownEntry } from '../../utils/object';
import { parseJson } from '../../utils/parseJson';
import { readText } from '../../utils/read';

/** Android's package names, and the ids that an iOS host gives the same apps. */
export const PACKAGE_NAMES = {
  ZORVANE: 'com.zorvane.app',
  ZORVANE_IOS: 'ZORVANE',
  PAYTM: 'net.one97.paytm',
  PAYTM_IOS: 'PAYTM',
  GPAY: 'com.google.android.apps.nbu.paisa.user',
  GPAY_IOS: 'GPAY',
} as const;

const rows = (picture: string, ...packageNames: string[]) =>
  packageNames.map(
    (packageName) => [packageName, { packageName, logo: imageUrl(`/checkout/${picture}-logo.png`) }] as const,
  );

export const UPI_APPS = Object.fromEntries([
  ...rows('zorvane', PACKAGE_NAMES.ZORVANE, PACKAGE_NAMES.ZORVANE_IOS),
  ...rows('paytm', PACKAGE_NAMES.PAYTM, PACKAGE_NAMES.PAYTM_IOS),
  ...rows('gpay', PACKAGE_NAMES.GPAY, PACKAGE_NAMES.GPAY_IOS),
]);

/** The host's other fields go back to it when the app is launched. */
export type UpiApp = UnknownRecord & { packageName: string; applicationName: string; logo?: string };

/** The installed apps, from the host's JSON text and in its order. */
export const readUpiApps = (json: string): UpiApp[] => {
  const apps = parseJson(json);
  return (Array.isArray(apps) ? apps : []).filter(isRecord).map((app) => {
    const packageName = readText(app, 'packageName');
    return {
      ...app,
      packageName,
      applicationName: readText(app, 'applicationName'),
      logo: ownEntry(UPI_APPS, packageName)?.logo,
    };
  });
};

const IOS_SCHEMES: Readonly<Record<string, string>> = {
  [PACKAGE_NAMES.GPAY_IOS]: 'gpay://upi/',
  [PACKAGE_NAMES.ZORVANE_IOS]: 'zqe://',
  [PACKAGE_NAMES.PAYTM_IOS]: 'paytmmp://upi/',
};

/** On iOS only an app's own scheme opens that very app. */
export const getIOSMandateIntent = (intent: string, packageName: string): string =>
  intent.replace('upi://', ownEntry(IOS_SCHEMES, packageName) ?? 'upi://');
