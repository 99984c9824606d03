/*
 * Fixed texts of the mandatory course pop-up; the notes are read from the default config once, at
 * module load.
 */
import { TrelvinConfigDefaultConfig } from '../../../config/families/TrelvinConfig';

export const MANDATORY_COURSE_META = Object.freeze({
  title: 'Mandatory Course Pending',
  subtitle: 'Complete the course to continue using ZUB app',
  notesTitle: 'Please Note:',
  notes: TrelvinConfigDefaultConfig.config.trelvinMandatePopup.notes,
  startBtn: 'START NOW',
});
