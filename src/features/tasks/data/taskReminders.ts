/*
 * Decides how a reminder reads and looks at a given moment, and sends reminder requests to the
 * service. getReminderWidgetInfo works only on its arguments and constants, so the caller supplies
 * the time, for which serverNow gives the matching milliseconds. createReminder reports by its
 * result whether the service accepted.
 */
import type { DefaultTheme } from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { AppServerTime } from '../../../context/AppServerTime';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenRef } from '../../../navigation/openScreens';
import { showErrorModal } from '../../../routing/showErrorModal';
import { formatWith } from '../../../utils/date';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import type { TaskRescheduleRequest } from '../shared/taskRequests';

/**
 * The two flags are independent: a reminder that passed earlier today has both set.
 */
export interface ReminderWidgetInfo {
  backgroundColor: string;
  textColor: string;
  text: string;
  isToday: boolean;
  isExpired: boolean;
}

/**
 * Compares the formatted texts, so the format has to contain day, month and year, or days of
 * different months would match.
 */
export const isSameDay = (one: number, other: number): boolean =>
  formatWith(one, AppConstants.REMINDER_TODAY_DATE_CHECK_FORMAT) ===
  formatWith(other, AppConstants.REMINDER_TODAY_DATE_CHECK_FORMAT);

export const serverNow = (): number => AppServerTime.getAppDate().getTime();

/** Words and colours of a reminder that is past, due today, or due on a later day. */
export const getReminderWidgetInfo = ({
  resheduledAt,
  serverTime,
  theme: { color },
}: {
  resheduledAt: number;
  serverTime: number;
  theme: DefaultTheme;
}): ReminderWidgetInfo => {
  const isToday = isSameDay(resheduledAt, serverTime);
  // A reminder due at this very millisecond has not expired yet.
  const isExpired = resheduledAt < serverTime;
  const when = isToday
    ? `${AppConstants.TODAY_TEXT}: ${formatWith(resheduledAt, AppConstants.REMINDER_TODAY_FORMAT)}`
    : formatWith(resheduledAt, AppConstants.REMINDER_DATE_FORMAT);
  const text =
    (isExpired ? AppConstants.EXPIRED_REMINDER_TEXT : AppConstants.REMINDER_ALREADY_SET_TEXT) + when;
  const info = { text, isToday, isExpired };
  // Comes before the check for today, so that at 11:00 a reminder for 10:30 gets the error colours
  // and not those of one still due.
  if (isExpired) return { ...info, backgroundColor: color.tag.bgFailed, textColor: color.tag.error };
  return isToday
    ? { ...info, backgroundColor: color.tag.bgPending, textColor: color.tag.alert }
    : { ...info, backgroundColor: color.background.secondaryTint, textColor: color.main.secondary };
};

/** Sets or cancels a reminder on the service; a refusal shows over the screen. The phone's own copy is the caller's. */
export const createReminder = async (screen: ScreenRef, request: TaskRescheduleRequest): Promise<boolean> => {
  const result = await PointAndTaskDataSource.createReminder(request);
  // Covers only an answer that was refused; if the call itself rejects, the rejection goes on to
  // the caller.
  if (!isAccepted(result)) showErrorModal(screen, { body: getErrorMsg(result), orToast: true });
  return isAccepted(result);
};
