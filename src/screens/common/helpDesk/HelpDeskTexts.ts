/*
 * Gathers the help desk's wording in one frozen object, so no screen can change a text for the
 * others.
 */
import { AppConstants } from '../../../constants/AppConstants';

const { SOS, SOS_TEXT_TOP, SOS_SENDING, SOS_SENT, SOS_FAILED, SOS_CANCEL, SOS_SENT_TEXT } = AppConstants;

export const HelpDeskTexts = Object.freeze({
  DEFAULT_ERROR: 'Something went wrong..!! Please retry.',
  SOS,
  SOS_TEXT_TOP,
  SOS_SENDING,
  SOS_SENT,
  SOS_FAILED,
  SOS_CANCEL,
  SOS_SENT_TEXT,
});
