import type { ScreenLife } from '../../navigation/ScreenLife';
import { openSbSurvey } from '../speaker/shared/openSbSurvey';

export type SurveyOpener = (life: ScreenLife) => Promise<unknown>;

const openers = new Map<string | undefined, SurveyOpener>();

/**
 * Every way out of the mandate setup opens a survey. A flow that enters it with a `parentScreen` says here which one;
 * without one it is the survey of the deployment.
 */
export const registerMandateSurvey = (parentScreen: string, open: SurveyOpener): void => {
  openers.set(parentScreen, open);
};

export const surveyOpenerAfter = (parentScreen: string | undefined): SurveyOpener =>
  openers.get(parentScreen) ?? openSbSurvey;
