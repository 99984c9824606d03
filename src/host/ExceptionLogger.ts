import { hostModule } from './hostModule';

interface ExceptionLoggerModule {
  captureException(tag: string, error: unknown): void;
}

export const ExceptionLogger = hostModule<ExceptionLoggerModule>('ExceptionLogger');
