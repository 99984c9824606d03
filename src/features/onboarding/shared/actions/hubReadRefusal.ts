import { ROUTERS } from '../../../../constants/ROUTERS';
import { toastFailure } from '../../../../errors/getErrorMsg';
import type { RestResult } from '../../../../net/types';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { isWrongStage } from '../../../../session/handleUnauthorizedCase';

type Step = (result: RestResult) => void;

/**
 * The refusal of a read that the hub makes as it opens: `usual` with `onFailure`. A wrong stage usually opens a fresh
 * hub, which would make the same read without end; so on the hub itself it is told, and counts as any other failure.
 */
export const hubReadRefusal =
  (usual: (step: Step) => Step, onFailure: Step): Step =>
  (result) => {
    if (isWrongStage(result) && NavigationHelper.getTopRoute() === ROUTERS.ReviewDetails) {
      toastFailure(result);
      onFailure(result);
    } else {
      usual(onFailure)(result);
    }
  };
