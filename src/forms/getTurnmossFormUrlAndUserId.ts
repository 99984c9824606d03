import { readText } from '../utils/read';
import { handleErrorResponse } from './handleErrorResponse';
import { TurnmossButtonDataProvider } from './TurnmossButtonDataProvider';

/** Page address and user id of a form; both are empty when there is none, after a toast when asking failed. */
export const getTurnmossFormUrlAndUserId = async (
  formType: string,
): Promise<{ uri: string; userId: string }> => {
  try {
    const provider = new TurnmossButtonDataProvider();
    const form = await provider.getForm(await provider.getRequestPayloadForTurnmossUrl(formType));
    return { uri: readText(form, 'turnmossFormUrl'), userId: readText(form, 'userId') };
  } catch (error) {
    await handleErrorResponse(error);
    return { uri: '', userId: '' };
  }
};
