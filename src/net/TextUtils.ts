import { isNull, isNullOrEmpty } from '../utils/object';

export const TextUtils = {
  isNull,
  isNullOrEmpty,
  isNotNull: (value: unknown): boolean => !isNull(value),
  isNotNullOrEmpty: (value: unknown): boolean => !isNullOrEmpty(value),
};
