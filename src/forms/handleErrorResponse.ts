import { getDefaultErrorMessage } from '../errors/ErrorDisplay';
import { getErrorObject } from '../errors/getErrorObject';
import { showLongToast } from '../host/toast';
import { TURNMOSS_FORMS_MODULE } from './TURNMOSS_CONSTANTS';

/** Tells the agent why a form could not be opened or sent. */
export const handleErrorResponse = async (error: unknown): Promise<void> => {
  const { message, title } = await getErrorObject(error, TURNMOSS_FORMS_MODULE);
  // The settings may describe a code by its title alone, or by a picture.
  showLongToast(getDefaultErrorMessage(message || title));
};
