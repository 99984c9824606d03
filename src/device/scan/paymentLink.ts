import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';
import { parseQueryParams } from '../../utils/text';
import { Constants } from './Constants';

export interface QRAndPsp {
  /** The handle before the "@". */
  code: string;
  /** The provider's suffix after it. */
  psp: string;
}

export const checkUPI = (text: string): boolean => text.startsWith('upi');

const readParam = (text: string, name: 'pa' | 'pn'): string | false =>
  (checkUPI(text) && parseQueryParams(text)[name]) || false;

/** The payee's payment address. */
export const getQRCode = (text: string): string | false => readParam(text, 'pa');

/** The payee's name, unless the payee is one of our own merchants. */
export const getProviderName = (text: string): string | false => {
  const name = readParam(text, 'pn');
  return name !== Constants.ZORVANE_MERCHANT && name;
};

export const getQRAndPsp = (address: string): QRAndPsp | false => {
  const [code = '', psp] = address.split('@');
  return psp !== undefined && { code, psp };
};

/** Whether payment addresses with this suffix are our own. */
export const isQRInternal = (psp: string): boolean => {
  const own = getGeneralConfigValue(GeneralConfigKeys.SUPPORTED_PSP_LIST);
  return Array.isArray(own) && own.includes(psp);
};
