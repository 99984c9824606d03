import { postBulkEvent } from '../analytics/postEvent';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { ROUTERS } from '../constants/ROUTERS';
import { NavigationHelper } from '../routing/NavigationHelper';

export interface FormPosition {
  latitude?: number;
  longitude?: number;
}

/** What a form is about: it travels with the answers. */
export interface FormContext {
  formType?: string;
  userId?: string;
  merchantId?: string;
  storeId?: string;
  agentId?: string;
  /** Payee handle of a scanned QR. */
  vpa?: string;
  location?: FormPosition;
}

export interface FormMetaData {
  onFormSubmitCallback?: (success: boolean) => void;
  /** Earlier answers, as the forms service gave them. */
  prefilledData?: unknown;
  /** Picks the form's own rule for checking the agent's location. */
  workflow?: string;
}

/** For an opener that insists on answers: while the form's page has not come up, there is nothing to fill in. */
export interface FormPage {
  isUp(): boolean;
  /** Does nothing to a page that is up: answers may stand in it. */
  reload(): void;
}

export interface SurveyForm {
  /** Address of the form's page. */
  uri: string;
  context?: FormContext;
  formId: string;
  /** Called when the agent leaves the page; without one the page goes back by itself. `unansweredTries`: sent in vain. */
  backHandler?: (isFormFilled: boolean, unansweredTries: number, page: FormPage) => void;
  formMetaData?: FormMetaData;
}

export const showSurveyFormForMeta = ({
  uri,
  context = {},
  backHandler,
  formId,
  formMetaData,
}: SurveyForm): void => {
  const { userId, agentId, storeId, merchantId, vpa, formType, location } = context;
  // A form that is open beneath keeps its own ids, and whoever waits for its answers.
  NavigationHelper.push(ROUTERS.TurnmossSurvey, {
    uri,
    context,
    userId,
    formId,
    backHandler,
    formMetaData,
  });
  postBulkEvent(AnalyticsEvents.TURNMOSS_SURVEY_OPENED, {
    uri,
    userId,
    agentId,
    storeId,
    latitude: location?.latitude,
    longitude: location?.longitude,
    vpa,
    formId: formType,
    merchantId,
  });
};
