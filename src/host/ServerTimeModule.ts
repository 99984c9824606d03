import { hostModule } from './hostModule';

interface ServerTime {
  /** Milliseconds since the epoch. */
  getServerTime(): Promise<number>;
}

export const ServerTimeModule = hostModule<ServerTime>('ServerTimeModule');
