/*
 * Hands phone numbers, links and map positions to other apps by URL. The exported functions check
 * their input and build the URL; `open` tries it and turns a failure into a toast, so callers get
 * neither a result nor an error.
 */
import { canOpenUrl, openUrl } from '../host/linking';
import { isIOS } from '../host/platform';
import { showShortToast } from '../host/toast';

const EXTERNAL_LINK_ERROR = 'Unable to open the external link please check again after sometime.';
const OPENING_FAILED = 'An error occurred';

const open = async (url: string, noAppText: string, failureText: string): Promise<void> => {
  // Also the text shown when `canOpenUrl` itself throws, since it is replaced only after a clear
  // "no".
  let text = failureText;
  try {
    // Newer phones say "no" for all apps that the host's manifest does not list, so only trying tells.
    if (!(await canOpenUrl(url))) text = noAppText;
    await openUrl(url);
  } catch {
    showShortToast(text);
  }
};

export const makePhoneCall = (number: string | number | null | undefined): void => {
  if (number) {
    void open(`tel:${number}`, "Can't make call", OPENING_FAILED);
  }
};

export const openExternalDeepLink = (url: string | null | undefined): void => {
  if (url) {
    void open(url, EXTERNAL_LINK_ERROR, EXTERNAL_LINK_ERROR);
  }
};

export const openGoogleMap = (location: { lat?: unknown; lon?: unknown } | null | undefined): void => {
  if (!location?.lat || !location.lon) {
    showShortToast('Unable to get the directions, Please check the location.');
    return;
  }
  const position = `${location.lat},${location.lon}`;
  // A position of 12.97 and 77.59 becomes "geo:0,0?q=12.97,77.59(Store location)" outside iOS.
  const url = isIOS ? `maps:0,0?q=Store location@${position}` : `geo:0,0?q=${position}(Store location)`;
  void open(url, "Can't open Map", OPENING_FAILED);
};
