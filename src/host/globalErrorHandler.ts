/** Takes the place of the platform's handler for uncaught errors, which would end the app. */
export function setGlobalErrorHandler(callback: (error: unknown, isFatal?: boolean) => void): void {
  ErrorUtils.setGlobalHandler(callback);
}
