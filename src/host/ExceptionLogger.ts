import { hostModule } from './hostModule';

interface ExceptionLoggerModule {
  captureException(tag: string, error: unknown): void;
}

const module = hostModule<ExceptionLoggerModule>('ExceptionLogger');

/** On the way to the host a record keeps its visible fields only, and an error's texts are hidden ones. */
const withVisibleTexts = (error: unknown): unknown =>
  error instanceof Error ? { ...error, name: error.name, message: error.message, stack: error.stack } : error;

export const ExceptionLogger: ExceptionLoggerModule = {
  captureException: (tag, error) => module.captureException(tag, withVisibleTexts(error)),
};
