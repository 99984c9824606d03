/*
 * Starts the app on the phone: it registers the services, quiets some known log messages, hands
 * uncaught errors to the logger and names the root component.
 */
import { AppRegistry, LogBox } from 'react-native';
import { AppRouter } from './src/app/AppRouter';
import { registerServices } from './src/app/registerServices';
import { AppExceptionLogger } from './src/errors/AppExceptionLogger';
import { setGlobalErrorHandler } from './src/host/globalErrorHandler';

registerServices();

LogBox.ignoreLogs([
  'Warning: ...',
  'Warning: isMounted(...) is deprecated',
  'Possible Unhandled Promise Rejection',
  'Unable to symbolicate stack trace: Network request failed',
]);

// The app goes on after an error that nobody caught.
setGlobalErrorHandler((error) => AppExceptionLogger.captureException('ZUB_GLOBAL', error));

// The native side starts the app by this name, so both must agree.
AppRegistry.registerComponent('zub', () => AppRouter);
