/*
 * Tells the app through constants that it is a debug build.
 */
import type { BuildInfoModule as Binding } from '../../../src/host/BuildInfoModule';

export const BuildInfoModule = (): typeof Binding => ({ buildType: 'debug', isDebug: true });
