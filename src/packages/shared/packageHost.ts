import { getObjectValue, type UnknownRecord } from '../../utils/object';
import { readText } from '../../utils/read';
/** How a host shows a package's screens. */
export interface PackageUiHandler {
  push(route: string, params: object): void;
  replace(route: string, params: object): void;
  pop(): void;
}

/** The packages have no analytics of their own. */
export type PackageLogger = (eventName: string, data: UnknownRecord) => void;

/** The results that a host is told. */
export const STATUS = { SUCCESS: 'SUCCESS', FAILED: 'FAILED', PENDING: 'PENDING' } as const;

export type ResultStatus = keyof typeof STATUS;

/** A call fails with the server's response, or with an error of the package's own. */
export const describeFailure = (error: unknown): { code: unknown; message: string } => ({
  code: getObjectValue(error, 'data.code') ?? '',
  message: readText(error, 'data.message') || readText(error, 'message'),
});
