import { hostModule } from './hostModule';

interface AppConfig {
  /**
   * Takes a remote setting as it stands: `COMPETITION_APP_IDENTIFIERS`, a list of package names with their
   * aliases, and `INGESTION_INTERVAL` in milliseconds.
   */
  ingestCompMetaData(meta: unknown): Promise<unknown>;
}

export const AppConfigModule = hostModule<AppConfig>('AppConfigModule');
