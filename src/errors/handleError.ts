import { readNumber, readText } from '../utils/read';
import { CommonLanguageTranslator } from './CommonLanguageTranslator';

export interface FailureSummary {
  status: number | null;
  code: string | null | undefined;
  msg: string;
}

/** Status, backend code and words of a failed request; `fallback` stands in when the backend had no words. */
export const handleError = (failure: unknown, fallback = ''): FailureSummary => {
  const status = readNumber(failure, 'status');
  if (!status) {
    return { status: null, code: null, msg: CommonLanguageTranslator.translate('error.network_error') };
  }
  return {
    status,
    code: readText(failure, 'data.code') || undefined,
    msg:
      readText(failure, 'data.message') ||
      fallback ||
      CommonLanguageTranslator.translate('error.server_error'),
  };
};
