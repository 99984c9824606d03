/*
 * Reads the build type and debug flag from the host module at each access, storing neither.
 */
import { BuildInfoModule } from '../host/BuildInfoModule';

export const BuildType = { DEBUG: 'debug', RELEASE: 'release' } as const;

/** The host app's build. */
export const Build = {
  get buildType(): string {
    return BuildInfoModule.buildType;
  },
  get isDebug(): boolean {
    return BuildInfoModule.isDebug;
  },
};
