import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { showErrorModal } from '../../../routing/showErrorModal';

/** For a screen that has nothing to show. An agent who has gone elsewhere meanwhile is not disturbed. */
export const leaveWithError = (life: ScreenLife, result: RestResult | undefined, emptyText: string): void => {
  if (life.isOnTop) showErrorModal(life, { body: getErrorMsg(result, emptyText), leaveFirst: true });
};
