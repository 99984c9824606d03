/*
 * Covers the page with an overlay holding one button that stands for the closed app, and keeps the
 * host's app state at background until that button is pressed.
 */
import { currentHost } from '../host/currentHost';
import { remote } from '../host/remoteControl';
import { overlay, textElement } from './shims/overlay';

let shown: HTMLElement | undefined;

/** Where the phone is once the back key has closed the app. */
export function showHomeScreen(): void {
  // A further close while the overlay is up must not count again in timesClosed.
  if (shown) {
    return;
  }
  currentHost().screen.timesClosed += 1;
  remote.setAppState('background');
  const icon = textElement(
    'button',
    'Zub',
    'border:0;border-radius:20px;width:72px;height:72px;background:#0073d8;color:#fff;font-size:18px',
  );
  const screen = overlay(
    'inset:0;background:#37474f;display:flex;align-items:center;justify-content:center',
    icon,
  );
  icon.ariaLabel = 'Open Zub';
  icon.onclick = () => {
    screen.remove();
    shown = undefined;
    remote.setAppState('active');
  };
  shown = screen;
}
