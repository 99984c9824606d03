/*
 * Shows one message at a time near the foot of the page and removes it after the given
 * milliseconds.
 */
import { overlay, textElement } from './overlay';

const SHORT = 2000;
const LONG = 3500;
let shown: HTMLElement | undefined;

const show = (message: string, duration: number) => {
  shown?.remove();
  const text = textElement(
    'div',
    message,
    'background:#323232;color:#fff;border-radius:20px;padding:10px 16px;font-size:14px;line-height:20px',
  );
  text.setAttribute('role', 'status');
  const toast = overlay(
    'left:24px;right:24px;bottom:64px;display:flex;justify-content:center;pointer-events:none',
    text,
  );
  shown = toast;
  // The timer removes its own toast, not whatever shown holds, so an old timer can't cut a newer
  // message short.
  setTimeout(() => toast.remove(), duration);
};

export const ToastAndroid = { SHORT, LONG, BOTTOM: 80, TOP: 48, CENTER: 17, show, showWithGravity: show };
