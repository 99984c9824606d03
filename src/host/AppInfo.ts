import { hostModule } from './hostModule';

interface AppInfoModule {
  /** "stage" alone selects the stage addresses; anything but "production" turns test labels on. */
  readonly ENV: string;
  /** Dotted numbers, "3.4.9". */
  readonly APP_VERSION: string;
  readonly BUNDLE_CONFIG_NAME: string;
}

export const AppInfo = hostModule<AppInfoModule>('AppInfo', {
  ENV: 'production',
  APP_VERSION: '',
  BUNDLE_CONFIG_NAME: '',
});
