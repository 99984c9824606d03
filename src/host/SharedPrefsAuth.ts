/*
 * Binds the host's `SHARED_PREFS_AUTH` module; the two writes can be awaited, while `remove`
 * returns nothing.
 */
import { hostModule } from './hostModule';

interface SharedPrefsAuthModule {
  remove(key: 'AUTH_TOKEN_JWT'): void;
  saveJWTToken(token: string, refreshToken: string): Promise<unknown>;
  setAuthPrefix(prefix: string): Promise<unknown>;
}

export const SHARED_PREFS_AUTH = hostModule<SharedPrefsAuthModule>('SHARED_PREFS_AUTH');
