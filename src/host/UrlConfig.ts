import { hostModule } from './hostModule';

interface UrlConfigModule {
  /** Address of the company's services without a "/" at its end. */
  readonly BASE_URL: string;
}

export const URL_CONFIG = hostModule<UrlConfigModule>('URL_CONFIG', { BASE_URL: '' });
