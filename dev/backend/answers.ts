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

/** A number of the body, else of the query. */
export const numberField = (request: ServerRequest, name: string, fallback: number): number =>
  Number(field(request, name) ?? request.query[name] ?? fallback);

/** Thrown from any depth of an answer, it becomes the answer. */
export class Refusal extends Error {
  constructor(readonly answer: ServerAnswer) {
    super(`Refused: ${JSON.stringify(answer.body)}`);
  }
}
