import type { SessionUpdate as Binding } from '../../../src/host/SessionUpdate';

export const SessionUpdate = (): typeof Binding => ({ init() {} });
