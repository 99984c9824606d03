/*
 * Turns raw inbox messages into the sections of a list. A message passes through `createRow`,
 * which reads its texts from the template's value, and the rows are then split by their `seen`
 * flag, keeping the incoming order inside each section. The age is worked out while the row is
 * built and stored as text, so it stays as it is until the list is created again.
 */
import dayjs from 'dayjs';
import type { InboxMessageModel } from '../../../device/notifications/hostMessages';
import { type LegacyNav, NavHelper } from '../../../device/notifications/NavHelper';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { readFlag, readText } from '../../../utils/read';

export interface InboxRow {
  id: unknown;
  /** Empty for a message without one. */
  groupingKey: string;
  nav: LegacyNav;
  seen: boolean;
  imageUri: string;
  heading: string;
  body: string;
  sentAt: string;
}

export interface InboxSection {
  /** Empty for none. */
  title: string;
  data: InboxRow[];
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The age of a message: "now", "5m", "3h", "2d". Empty when its time can't be read. */
export const sentAtTime = (showAt: unknown): string => {
  // A time ahead of the device's clock gives a negative number and so reads "now". A missing time
  // does too, since dayjs takes undefined for the present, while null gives NaN. An age of 5400
  // seconds is past HOUR, and 5400 / 3600 = 1.5 is floored to "1h".
  const seconds = dayjs().diff(dayjs(showAt as string | number), 'second');
  if (Number.isNaN(seconds)) {
    return '';
  }
  if (seconds < MINUTE) {
    return 'now';
  }
  if (seconds < HOUR) {
    return `${Math.floor(seconds / MINUTE)}m`;
  }
  return seconds < DAY ? `${Math.floor(seconds / HOUR)}h` : `${Math.floor(seconds / DAY)}d`;
};

const createRow = (message: InboxMessageModel): InboxRow => {
  const value = message.template?.templateParams?.value;
  // The throw ends in the catch of `createList`, which reports the message and leaves it out.
  if (!value) {
    throw new Error('The message has no content');
  }
  return {
    id: message.id,
    groupingKey: readText(message, 'groupingKey'),
    nav: NavHelper.convertToLegacyNav(message.template?.nav),
    seen: readFlag(message, 'seen'),
    imageUri: readText(value, 'iconURL'),
    heading: readText(value, 'title'),
    body: readText(value, 'subTitle'),
    sentAt: sentAtTime(message.showAt),
  };
};

/** New messages first, then the earlier ones. A message that can't be read costs no other one. */
export const createList = (messages: readonly InboxMessageModel[]): InboxSection[] => {
  const rows = messages.flatMap((message) => {
    try {
      return [createRow(message)];
    } catch (error) {
      void AppExceptionLogger.captureException('createList', error);
      return [];
    }
  });
  // No rows means no sections at all; otherwise there are two, and either may have empty data.
  if (rows.length === 0) {
    return [];
  }
  const newRows = rows.filter(({ seen }) => !seen);
  return [
    { title: '', data: newRows },
    { title: newRows.length > 0 ? 'Earlier notifications' : '', data: rows.filter(({ seen }) => seen) },
  ];
};
