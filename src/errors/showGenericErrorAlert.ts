import { showAlertDialog } from '../host/alertDialog';
import type { ResultWithError } from './getErrorMsg';

/** Shows a failed result in a dialog; `callback` hears of it once the agent has read it. */
export const showGenericErrorAlert = <Result extends ResultWithError>(
  result: Result,
  callback?: (success: false, error: NonNullable<Result['error']>) => void,
): string | undefined => {
  const { error } = result;
  if (!error) return undefined;
  const text = error.errorMsg ?? '';
  showAlertDialog('Error', text, 'Ok', () => callback?.(false, error));
  return text;
};
