import { hostModule } from './hostModule';

interface BuildInfo {
  readonly buildType: string;
  readonly isDebug: boolean;
}

export const BuildInfoModule = hostModule<BuildInfo>('BuildInfoModule', { buildType: '', isDebug: false });
