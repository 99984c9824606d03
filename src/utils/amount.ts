import { lazy } from './lazy';

const rupeeFormat = (digits: number) =>
  new Intl.NumberFormat('en-IN', { minimumFractionDigits: digits, maximumFractionDigits: digits });

/** Made on first use and kept: building one is slow on a phone. */
const formats = lazy(() => ({ whole: rupeeFormat(0), fraction: rupeeFormat(2) }));

const toNumber = (amount: unknown): number => {
  if (typeof amount === 'number') {
    return amount;
  }
  return typeof amount === 'string' && amount.trim() ? Number(amount) : Number.NaN;
};

/** `amount` is in paise unless `isRupees` is set; anything that is no number gives an empty text. */
export const formatAmount = (amount: unknown, isRupees = false): string => {
  const number = toNumber(amount);
  if (!Number.isFinite(number)) {
    return '';
  }
  const { whole, fraction } = formats();
  const rupees = isRupees ? number : number / 100;
  return `₹${(Number.isInteger(rupees) ? whole : fraction).format(rupees)}`;
};

/** Rupee text to paise, without rounding. */
export const deFormatAmount = (text: string | null | undefined): number =>
  text ? Number(text.replace(/^₹/, '').replaceAll(',', '')) * 100 : 0;

export const convertPaiseToRupees = (amount: unknown): number =>
  typeof amount === 'number' && Number.isInteger(amount) ? amount / 100 : 0;
