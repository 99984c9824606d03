import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ActivityIndicator, TextInput } from 'react-native';
import type { ServerRequest } from '../../dev/backend/types';
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { AppRouter } from '../../src/app/AppRouter';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { AlertDataProvider } from '../../src/device/AlertDataProvider';
import { forgetAgent } from '../../src/session/forgetAgent';
import { deliverSettings } from '../deliverSettings';
import { installPhone } from '../installPhone';
import { pressBack, settle, topRouteName } from '../steps';
import type { Road } from './Road';
import { moveOf } from './Road';

type Element = ReturnType<typeof screen.getByText>;

export const requestKey = ({ method, path }: ServerRequest): string => `${method} ${path}`;

/** Longer than any pause that a screen makes on purpose. */
export const PATIENCE_MS = 5000;

export const RETRY = /^(RETRY|RETRY AGAIN|TRY AGAIN|CHECK AGAIN|CHECK STATUS|REFRESH|Try Payment Again)$/i;

export const showsSuccess = ({ success }: Road): boolean =>
  screen.queryAllByText(success).length > 0 || remote.toasts().some((toast) => toast === success);

/** Starts the app on a fresh phone, and walks the road up to a step. The test runs on fake timers. */
export async function walk(road: Road, stepCount: number): Promise<void> {
  cleanup();
  const { network } = currentHost();
  network.dispose();
  expect(network.faults).toEqual([]);
  jest.clearAllTimers();
  installPhone();
  forgetAgent();
  new AlertDataProvider().closeAlert();
  if (road.as) remote.signInAs(road.as);
  remote.store('LOCATION_TRACTING_CONSENT', '"true"');
  await deliverSettings(...(road.switches ?? []));
  render(<AppRouter />);
  await settle();
  for (const move of [...(road.leadIn ?? []), ...road.steps.slice(0, stepCount).map(moveOf)]) await move();
}

const shown = <Props,>(type: ComponentType<Props>): Element[] =>
  screen.UNSAFE_queryAllByType(type).filter((element: Element) => {
    for (let part: Element | null = element; part; part = part.parent) {
      if (part.props['aria-hidden'] === true || part.props.visible === false) return false;
    }
    return true;
  });

export const hasSpinner = (): boolean =>
  shown(ActivityIndicator).some(({ props }) => props.animating !== false);

/** What stands in the entries of the screen on top. A passcode is meant to be typed anew. */
export const typedTexts = (): string[] =>
  shown(TextInput)
    .filter(({ props }) => !/OTP|Passcode/i.test(props['aria-label'] ?? props.accessibilityLabel ?? ''))
    .map(({ props }) => props.value)
    .filter(Boolean);

/** Presses the last thing that reads so, if anything does. */
export async function pressAny(text: RegExp): Promise<boolean> {
  const button = screen.queryAllByText(text).at(-1);
  if (button) await settle(() => fireEvent.press(button));
  return button !== undefined;
}

/** Takes an error sheet or the phone's own dialog away, as an agent who has read it does. */
export async function dismissMessage(): Promise<void> {
  if (topRouteName() === ROUTERS.ErrorModal) {
    const cross = screen.queryAllByLabelText('Close').at(-1);
    await (cross ? settle(() => fireEvent.press(cross)) : pressBack());
  }
  await pressAny(/^(OK|Ok|GOT IT)$/);
}

/** Whatever the move meets: after a failure its button may be gone. */
export async function attempt(move: () => Promise<unknown>): Promise<boolean> {
  try {
    await move();
    return true;
  } catch {
    return false;
  }
}

/** As by a push: it works from every screen, also from those that refuse the back key. */
export const leaveForDashboard = (): Promise<void> => act(async () => remote.push({ key: 'dashboard' }));
