/*
 * Holds the wording of the update screen and the address it falls back to when its params bring
 * none.
 */
import { deploymentSettings } from '../../../constants/deploymentSettings';

export const ForceUpdateConstants = {
  FORCE_UPDATE_TITLE_TEXT: 'Please Update your App',
  FORCE_UPDATE_SUBTITLE_TEXT:
    'You are currently using an outdated version. To continue using the app, please update to the latest version.',
  UPDATE_URL: deploymentSettings.APP_UPDATE_URL,
  UPDATE_NOW: 'UPDATE NOW',
} as const;
