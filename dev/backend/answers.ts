import type { ServerAnswer } from './types';

export const ok = (data?: unknown): ServerAnswer => ({ status: 200, body: { success: true, data } });

export const failure = (
  status: number,
  code: string,
  message: string,
  context: object = {},
): ServerAnswer => ({
  status,
  body: { success: false, code, message, context },
});

export const notFound = (what: string): ServerAnswer => failure(404, 'NOT_FOUND', `${what} not found`);
