/*
 * Binds the host's `SessionUpdate` module, whose one call takes all its settings at once.
 */
import { hostModule } from './hostModule';

interface SessionUpdateModule {
  init(
    merchantPhone: string,
    role: 'ACQUIRER' | 'SERVICER',
    otpLength: number,
    otpRetryIntervalMs: number,
  ): void;
}

export const SessionUpdate = hostModule<SessionUpdateModule>('SessionUpdate');
