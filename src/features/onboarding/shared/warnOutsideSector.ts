import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { isUnanswered } from '../../../net/resultHandlers';
import type { AppThunk } from '../../../store/AppStore';
import { readFlag } from '../../../utils/read';
import { validateSector } from './actions/currentMerchantActions';

/** Tells an agent who stands outside all their sectors that the work there won't count. It blocks nothing. */
export const warnOutsideSector = (
  lat: number,
  long: number,
  isWanted = () => true,
): AppThunk<Promise<void>> =>
  validateSector(lat, long, (body, result) => {
    // Without an answer nothing is known about the agent's place.
    if (isUnanswered(result) || readFlag(body, 'success') || !isWanted()) return;
    askAgent({
      heading: AppConstants.SECTOR_VALIDATION.HEADER,
      primaryMsg: AppConstants.SECTOR_VALIDATION.TEXT,
      primaryBtnTxt: AppConstants.BUTTON_OK,
    });
  });
