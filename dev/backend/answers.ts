import { isRecord } from '../../src/utils/object';
import type { ServerAnswer, ServerRequest } from './types';

export const ok = (data?: unknown): ServerAnswer => ({ status: 200, body: { success: true, data } });

export const failure = (
  status: number,
  code: string,
  message: string,
  context: object = {},
): ServerAnswer => ({ status, body: { success: false, code, message, context } });

export const notFound = (what: string): ServerAnswer => failure(404, 'NOT_FOUND', `${what} not found`);

/** A field of the request's JSON body. */
export const field = (request: ServerRequest, name: string): unknown =>
  isRecord(request.body) ? request.body[name] : undefined;

export const textField = (request: ServerRequest, name: string): string => {
  const value = field(request, name);
  return typeof value === 'string' ? value : '';
};
