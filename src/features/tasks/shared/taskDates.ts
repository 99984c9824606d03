/*
 * Turns task times into display text and finds the moment a number of days back. The formatters
 * leave layout to `formatWith` and the `AppConstants` patterns.
 */
import dayjs from 'dayjs';
import { AppConstants } from '../../../constants/AppConstants';
import { AppServerTime } from '../../../context/AppServerTime';
import type { DateValue } from '../../../utils/date';
import { formatWith } from '../../../utils/date';

/**
 * A 0 counts as missing too, so it gives an empty text and not a date in 1970.
 */
export const storeVisitDateFormatter = (time: DateValue | null | undefined): string =>
  time ? formatWith(time, AppConstants.REMINDER_TODAY_FORMAT) : '';

export const getAgentActivityHeaderDateFormatter = (date: DateValue): string =>
  formatWith(date, AppConstants.AGENT_ACTIVITY_HEADER_DATE_FORMAT);

/** The server's present time so many days ago, cut to whole seconds. */
export const getPreviousDayTimestamp = (days: number): number =>
  dayjs(AppServerTime.getAppDate()).subtract(days, 'day').unix() * 1000;
