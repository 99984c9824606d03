import { hostModule } from './hostModule';

interface SetTokenModule {
  /** Merchant-session token for all later requests; the empty text takes it away. */
  setToken(token: string): void;
}

export const SET_TOKEN = hostModule<SetTokenModule>('SET_TOKEN');
