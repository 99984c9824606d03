import { isRecord } from '../utils/object';
import { CommonLanguageTranslator } from './CommonLanguageTranslator';

export interface FailureSummary {
  status: number | null;
  code: string | null | undefined;
  msg: string;
}

const textOf = (value: unknown): string | undefined =>
  typeof value === 'string' && value ? value : undefined;

/** Status, backend code and words of a failed request; `fallback` stands in when the backend had no words. */
export const handleError = (failure: unknown, fallback = ''): FailureSummary => {
  const { status, data } = isRecord(failure) ? failure : {};
  if (typeof status !== 'number' || !status) {
    return { status: null, code: null, msg: CommonLanguageTranslator.translate('error.network_error') };
  }
  const body = isRecord(data) ? data : {};
  return {
    status,
    code: textOf(body.code),
    msg: textOf(body.message) ?? (fallback || CommonLanguageTranslator.translate('error.server_error')),
  };
};
