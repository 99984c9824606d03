/*
 * Takes the metadata and resolves without keeping any of it.
 */
import type { AppConfigModule as Binding } from '../../../src/host/AppConfigModule';

export const AppConfigModule = (): typeof Binding => ({ async ingestCompMetaData() {} });
