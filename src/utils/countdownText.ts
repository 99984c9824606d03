/** Minutes and seconds of two digits, "05:00"; a hundred minutes and more keep all their digits. */
export const countdownText = (seconds: number): string =>
  [seconds / 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
