/**
 * Holds the wording of the meeting screens in one frozen object, so that no screen can change a
 * text for another at run time.
 */
export const MeetingTexts = Object.freeze({
  SELECT_MEETING_TYPE: 'Select Meeting Type',
  JOIN_MEETING: 'JOIN MEETING',
  CREATE_MEETING: 'CREATE MEETING',
  SCAN_MEETING_QR: 'Scan Meeting QR',
  ATTENDANCE_TEXT: 'Please ask your agents to scan the QR to mark their attendance',
  MEETING_COMPLETED: 'Meeting Completed',
  MEETING_COMPLETED_TEXT: 'The Gate meeting is done',
  MEETING_ATTENDED_HEADING: 'Successful',
  MEETING_ATTENDED_TEXT: 'Your attendance is marked present',
});
