/*
 * Tells whether a failure means that the device had no internet, judged by its status alone.
 */
import { isRecord } from '../utils/object';
import { HTTP_CODE_NO_INTERNET, NO_INTERNET_IO_EXCEPTION } from './pseudoStatuses';

/**
 * The record check comes first because failure may be null or undefined, where reading status
 * would throw.
 */
export const checkNoInternetConnection = (failure: unknown): boolean =>
  isRecord(failure) &&
  (failure.status === HTTP_CODE_NO_INTERNET || failure.status === NO_INTERNET_IO_EXCEPTION);
