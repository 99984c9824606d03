import { createElement } from 'react';

interface PickerProps {
  value: Date;
  mode?: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  onChange?: (event: { type: 'set' | 'dismissed' }, date?: Date) => void;
}

const local = (date: Date | undefined, mode: string) => {
  if (!date) return undefined;
  const shifted = new Date(date.getTime() - date.getTimezoneOffset() * 60000).toISOString();
  if (mode === 'date') return shifted.slice(0, 10);
  return mode === 'time' ? shifted.slice(11, 16) : shifted.slice(0, 16);
};

const typeOf = { date: 'date', time: 'time', datetime: 'datetime-local' } as const;

/** The phone's date dialog as the browser's own input. */
const DateTimePicker = ({ value, mode = 'date', minimumDate, maximumDate, onChange }: PickerProps) =>
  createElement('input', {
    type: typeOf[mode],
    'aria-label': mode === 'time' ? 'Time' : 'Date',
    defaultValue: local(value, mode),
    min: local(minimumDate, mode),
    max: local(maximumDate, mode),
    style: { font: '16px Roboto-Regular,sans-serif', padding: 12, border: '1px solid #888', borderRadius: 4 },
    onChange: (event: { target: { value: string } }) => {
      const text = event.target.value;
      if (!text) return;
      const date = mode === 'time' ? new Date(`${local(value, 'date')}T${text}`) : new Date(text);
      onChange?.({ type: 'set' }, date);
    },
  });

interface AndroidOptions extends PickerProps {
  onChange?: (event: { type: 'set' | 'dismissed' }, date?: Date) => void;
}

/** On Android the dialog is opened by a call, without a component. */
export const DateTimePickerAndroid = {
  open: ({ value, mode = 'date', minimumDate, maximumDate, onChange }: AndroidOptions) => {
    const dialog = document.createElement('dialog');
    dialog.style.cssText = 'border:0;border-radius:8px;padding:24px;font:16px Roboto-Regular,sans-serif';
    const input = document.createElement('input');
    input.type = typeOf[mode];
    input.value = local(value, mode) ?? '';
    input.min = local(minimumDate, mode) ?? '';
    input.max = local(maximumDate, mode) ?? '';
    input.setAttribute('aria-label', mode === 'time' ? 'Time' : 'Date');
    input.style.cssText = 'display:block;font:inherit;padding:12px;margin-bottom:16px;width:100%';
    const button = (text: string, onclick: () => void) => {
      const element = document.createElement('button');
      element.textContent = text;
      element.style.cssText = 'border:0;background:none;padding:12px;font:inherit';
      element.onclick = () => {
        dialog.close();
        dialog.remove();
        onclick();
      };
      return element;
    };
    dialog.append(
      input,
      button('CANCEL', () => onChange?.({ type: 'dismissed' })),
      button('OK', () => {
        const text = input.value;
        const date = mode === 'time' ? new Date(`${local(value, 'date')}T${text}`) : new Date(text);
        onChange?.({ type: 'set' }, date);
      }),
    );
    document.body.append(dialog);
    dialog.showModal();
  },
  dismiss: () => document.querySelector('dialog')?.remove(),
};

export default DateTimePicker;
