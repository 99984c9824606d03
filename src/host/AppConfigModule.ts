import { hostModule } from './hostModule';

interface AppConfig {
  ingestCompMetaData(value: {
    COMPETITION_APP_IDENTIFIERS: { identifier: string; alias: string }[];
    INGESTION_INTERVAL: number;
  }): Promise<unknown>;
}

export const AppConfigModule = hostModule<AppConfig>('AppConfigModule');
