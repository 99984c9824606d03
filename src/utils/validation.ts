const EMAIL_REGEX = /^[\w\-.]+@([\w-]+\.)+[\w-]{2,6}$/;
const MOBILE_REGEX = /^[5-9]\d{9}$/;

/** `search` ignores a pattern's position, so a shared global pattern answers the same each time. */
export const validRegex = (text: string | null | undefined, pattern: RegExp | string): boolean =>
  (text ?? '').trim().search(pattern) !== -1;

export const validEmail = (text: string | null | undefined): boolean => validRegex(text, EMAIL_REGEX);

export const validPhoneNumber = (text: string | null | undefined): boolean => validRegex(text, MOBILE_REGEX);
