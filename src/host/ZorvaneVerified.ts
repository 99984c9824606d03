import { hostModule } from './hostModule';

interface ZorvaneVerifiedModule {
  /** At its end the host opens `returnRoute` and hands `extras` back as the route's `meta`. */
  startKyc(
    workflowType: string,
    workflowId: string,
    client: 'zub',
    entityId: string,
    returnRoute: string,
    extras: string,
  ): void;
}

export const ZorvaneVerified = hostModule<ZorvaneVerifiedModule>('ZorvaneVerified');
