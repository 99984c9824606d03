import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { pointValidationWithInRadius } from '../../../device/distance';
import { getSafeUserId } from '../../../forms/getSafeUserId';
import { getTurnmossFormUrlAndUserId } from '../../../forms/getTurnmossFormUrlAndUserId';
import type { FormContext } from '../../../forms/showSurveyFormForMeta';
import { showSurveyFormForMeta } from '../../../forms/showSurveyFormForMeta';
import { showLongToast } from '../../../host/toast';
import { getObjectValue } from '../../../utils/object';

export interface SurveyPosition {
  latitude: number;
  longitude: number;
}

/** A shop's `latitude` and `longitude`; a zero counts as unknown. */
export const readShopPosition = (shop: unknown): SurveyPosition | undefined => {
  const latitude = Number(getObjectValue(shop, 'latitude'));
  const longitude = Number(getObjectValue(shop, 'longitude'));
  return latitude && longitude ? { latitude, longitude } : undefined;
};

interface Survey {
  vpa: string;
  agentPosition: SurveyPosition;
  shopPosition: SurveyPosition | undefined;
  /** Whether a shop whose position nobody knows may be surveyed from anywhere. */
  allowsUnknownPosition: boolean;
  /** Further fields that travel with the answers. */
  context?: FormContext;
  /** Asked once the form's address has come: the agent may be elsewhere by then. */
  isWanted: () => boolean;
}

/**
 * Opens the survey on a shop that shows only another provider's code, for an agent who stands near it. Tells whether
 * that was allowed; undefined when there was no form to open.
 */
export const openNoCompetitionSurvey = async (survey: Survey): Promise<boolean | undefined> => {
  const { vpa, agentPosition, shopPosition, allowsUnknownPosition, context, isWanted } = survey;
  const formId = AppConstants.SURVEY_FORM_ID.NO_COMPETITION;
  const form = await getTurnmossFormUrlAndUserId(formId);
  if (!form.uri || !isWanted()) return undefined;

  const radius = Number(getGeneralConfigValue(GeneralConfigKeys.RADIUS));
  const isAllowed = shopPosition
    ? pointValidationWithInRadius(shopPosition, agentPosition, radius)
    : allowsUnknownPosition;
  if (!isAllowed) {
    showLongToast(AppConstants.SURVEY_LOCATION_CHECK);
    return false;
  }
  const userId = getSafeUserId(form.userId, `${UserContext.getInstance().getAgentId()}|${vpa}`);
  showSurveyFormForMeta({
    uri: form.uri,
    formId,
    context: { ...context, vpa, location: agentPosition, userId, formType: formId },
  });
  return true;
};
