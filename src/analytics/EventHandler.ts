import { AppExceptionLogger, DevConsole } from '../errors/AppExceptionLogger';
import { AnalyticsManager } from '../host/AnalyticsManager';
import { AppInfo } from '../host/AppInfo';
import { closeApp } from '../host/backKey';
import { showShortToast } from '../host/toast';
import { isRecord, ownEntry } from '../utils/object';
import { ErrorHandler, FieldError, type FieldErrorRecord } from './ErrorHandler';
import { EventDataFieldConstant } from './EventDataFieldConstant';

const defaults: Readonly<Record<string, string | number | boolean>> = EventDataFieldConstant;

export const getEventFieldDefaultValue = (name: string): string | number | boolean | undefined =>
  ownEntry(defaults, name);

export type EventFieldType = 'string' | 'number' | 'boolean';

/** The type of a registered field; none for a field that is not registered. */
export const getEventFieldType = (name: string): EventFieldType | undefined => {
  const value = getEventFieldDefaultValue(name);
  return value === undefined ? undefined : (typeof value as EventFieldType);
};

/** What an event can carry of a record that was made for something else, such as a route's params. */
export const registeredFields = (record: object = {}): object =>
  Object.fromEntries(
    Object.entries(record).filter(([name, value]) => typeof value === getEventFieldType(name)),
  );

/** Gives absent values their default and collects what is wrong with the fields. */
const checkFields = (fields: Record<string, unknown>): void => {
  for (const [name, value] of Object.entries(fields)) {
    const expected = getEventFieldType(name);
    const received = typeof value;
    if (expected === undefined) {
      ErrorHandler.create(FieldError.MISSING_FIELD, name, received, expected);
    } else if (value === undefined) {
      fields[name] = getEventFieldDefaultValue(name);
    } else if (received !== expected) {
      ErrorHandler.create(FieldError.TYPE_MISMATCH, name, received, expected);
    }
  }
};

export const EventHandler = {
  /** The event data to send: a copy with its defaults and, where fields are wrong, the report about them. */
  eventDataValidator(eventData: unknown, eventType?: string): Record<string, unknown> | FieldErrorRecord {
    if (!isRecord(eventData)) {
      return ErrorHandler.create(
        FieldError.EVENTDATA_NOTFOUND,
        'eventData',
        typeof eventData,
        'object',
        false,
      );
    }
    const checked = { ...eventData };
    checkFields(checked);
    const mismatches = ErrorHandler.collect();
    if (mismatches) checked._field_mismatch_info = mismatches;
    const report = checked._field_mismatch_info;
    if (typeof report === 'string' && report) EventHandler.throw(report, eventType);
    return checked;
  },

  /** Reports to the exception logger; nothing is thrown. */
  throw(text: string, tag = 'PostEvent'): void {
    void AppExceptionLogger.captureException(`PostEvent_${tag}`, new Error(text));
  },

  /** Tells the host the type of every field. Closes test builds when the host refuses the table. */
  async registerEventFields(): Promise<void> {
    const types = Object.fromEntries(
      Object.entries(EventDataFieldConstant).map(([name, value]) => [name, typeof value as EventFieldType]),
    );
    try {
      await AnalyticsManager.registerFieldMap(types);
    } catch (error) {
      const message = isRecord(error) ? String(error.message) : String(error);
      const line = `registerFieldMapError  ${message}`;
      const isRelease = AppInfo.ENV === 'production';
      if (isRelease) DevConsole.getInstance().log(line);
      else showShortToast(line);
      EventHandler.throw(message, 'registerEventFields');
      if (!isRelease) closeApp();
    }
  },
};
