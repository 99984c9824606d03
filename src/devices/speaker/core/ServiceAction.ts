import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { readList, readText } from '../../../utils/read';

/** What the device service wants done about a request that it has refused. */
export interface ServiceAction {
  errorCode: string;
  message: string;
  actionType?: string;
}

/** Of an answer's `data`; only the first action counts. */
export const readFirstAction = (data: unknown): ServiceAction | undefined => {
  const actions = readList(data, 'actions');
  if (actions.length === 0) return undefined;
  const text = (field: string) => readText(actions[0], field);
  return { errorCode: text('errorCode'), message: text('message'), actionType: text('actionType') };
};

/** The app's own words for a code go before the service's. */
export const actionMessage = ({ errorCode, message }: ServiceAction): string =>
  getConfigErrorCodeMessage(errorCode) || message;
