import { hostModule } from './hostModule';

interface AnalyticsManagerModule {
  /** `time` is epoch milliseconds as decimal text. */
  logEvent(
    eventType: string,
    bulk: boolean,
    app: 'zqe_zub_app',
    id: string,
    groupingKey: string,
    time: string,
    eventData: object,
  ): void;
  registerFieldMap(map: Record<string, 'string' | 'number' | 'boolean'>): Promise<unknown>;
}

export const AnalyticsManager = hostModule<AnalyticsManagerModule>('AnalyticsManager');
