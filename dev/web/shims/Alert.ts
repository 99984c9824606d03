/*
 * Builds an alert dialog from plain page elements: title, message and a row of buttons on a dimmed
 * overlay. The call returns at once, and the choice comes back only through the pressed button's
 * onPress.
 */
import { overlay, textElement } from './overlay';

interface AlertButton {
  text?: string;
  onPress?: () => void;
}

export const Alert = {
  alert: (title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) => {
    const row = textElement('div', '', 'display:flex;justify-content:flex-end;gap:8px;margin-top:16px');
    const panel = textElement(
      'div',
      '',
      'background:#fff;border-radius:8px;padding:20px;width:280px;font-size:16px;color:#212121;overflow-wrap:anywhere',
    );
    panel.setAttribute('role', 'alertdialog');
    panel.append(
      textElement('div', title, 'font-family:Roboto-Bold;font-size:18px;margin-bottom:8px'),
      textElement('div', message),
      row,
    );
    const dialog = overlay(
      'inset:0;background:rgba(0,0,0,.5);display:flex;align-items:center;justify-content:center',
      panel,
    );
    for (const { text = 'OK', onPress } of buttons) {
      const button = textElement('button', text, 'border:0;background:none;padding:12px;font-size:16px');
      button.onclick = () => {
        // The dialog goes first, so it is gone even if onPress throws or opens another alert.
        dialog.remove();
        onPress?.();
      };
      row.append(button);
    }
  },
};
