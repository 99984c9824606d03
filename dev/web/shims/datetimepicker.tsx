/*
 * Offers the date and time dialogs of the phone with a browser input on an overlay. Opening one
 * points the module's closeDialog at it, and the buttons, dismiss and the component's unmounting
 * all close through that variable. The component draws nothing itself and only opens the dialog.
 */
import { useEffect } from 'react';
import { overlay, textElement } from './overlay';

interface PickerProps {
  value: Date;
  mode?: 'date' | 'time';
  minimumDate?: Date;
  maximumDate?: Date;
  onValueChange?: (event: object, date: Date) => void;
  onDismiss?: () => void;
}

/** Day and time of the device's time zone, as the browser's inputs write them. */
const written = (date: Date) => {
  // toISOString writes UTC, so the offset is taken off first. At UTC+5:30 the offset is -330:
  // 20:00 UTC on the 1st becomes 01:30 on the 2nd, as the clock there shows.
  const [day = '', time = ''] = new Date(date.getTime() - date.getTimezoneOffset() * 60000)
    .toISOString()
    .split('T');
  return { date: day, time: time.slice(0, 5) };
};

/**
 * Does nothing until a dialog has been opened, so dismiss may be called at any time.
 */
let closeDialog = () => {};

/** The phone's own dialogs: one for the day, one for the time. */
export const DateTimePickerAndroid = {
  open({ value, mode = 'date', minimumDate, maximumDate, onValueChange, onDismiss }: PickerProps) {
    const input = Object.assign(document.createElement('input'), {
      type: mode,
      value: written(value)[mode],
      ariaLabel: mode === 'time' ? 'Time' : 'Date',
    });
    if (mode === 'date') {
      input.min = minimumDate ? written(minimumDate).date : '';
      input.max = maximumDate ? written(maximumDate).date : '';
    }
    input.style.cssText =
      'display:block;box-sizing:border-box;font:inherit;padding:12px;margin-bottom:16px;width:100%';
    const button = (text: string, onclick: () => void) =>
      Object.assign(
        textElement('button', text, 'border:0;background:none;color:#0073D8;padding:16px;font:inherit'),
        {
          onclick: () => {
            // Must come before the callback: one that opens the time dialog after the day would
            // otherwise have its new dialog closed.
            closeDialog();
            onclick();
          },
        },
      );
    const card = textElement('div', '', 'background:#fff;padding:24px;width:280px;box-sizing:border-box');
    card.append(
      input,
      button('CANCEL', () => onDismiss?.()),
      button('OK', () => {
        // Only the picked half changes: from the 5th at 14:30, choosing the 9th gives the 9th at
        // 14:30. Text without a zone is read as local time, which matches written; seconds are
        // dropped.
        const picked = { ...written(value), [mode]: input.value };
        onValueChange?.({}, new Date(`${picked.date}T${picked.time}`));
      }),
    );
    const backdrop = overlay(
      'inset:0;display:flex;align-items:center;justify-content:center;background:#0008',
      card,
    );
    closeDialog = () => backdrop.remove();
  },
  dismiss: async () => closeDialog(),
};

const DateTimePicker = (props: PickerProps) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the dialog opens with the component
  useEffect(() => {
    DateTimePickerAndroid.open(props);
    return () => closeDialog();
  }, []);
  return null;
};

export default DateTimePicker;
