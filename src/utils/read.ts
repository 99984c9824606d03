import { getObjectValue, isRecord, type UnknownRecord } from './object';

/** Typed reading of data from outside: a value that is missing or of another type gives the fallback. */

export const readText = (record: unknown, path: string, fallback = ''): string => {
  const value = getObjectValue(record, path);
  return typeof value === 'string' ? value : fallback;
};

export const readNumber = (record: unknown, path: string, fallback = 0): number => {
  const value = getObjectValue(record, path);
  return typeof value === 'number' ? value : fallback;
};

/** Only `true` itself counts as set. */
export const readFlag = (record: unknown, path: string): boolean => getObjectValue(record, path) === true;

export const readList = (record: unknown, path: string): unknown[] => {
  const value = getObjectValue(record, path);
  return Array.isArray(value) ? value : [];
};

/** The texts of a list; its other entries are left out. */
export const readTexts = (record: unknown, path: string): string[] =>
  readList(record, path).filter((entry) => typeof entry === 'string');

export const readRecord = (record: unknown, path: string): UnknownRecord => {
  const value = getObjectValue(record, path);
  return isRecord(value) ? value : {};
};

/** A text or a number, as it is shown. */
export const readShown = (record: unknown, path: string): string => {
  const value = getObjectValue(record, path);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
};
