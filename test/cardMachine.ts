/*
 * Small steps for a test that walks an app flow. `walker` runs the current route's entry in `road`
 * until the wanted route is on top, so the entries need no order.
 */
import { screen } from '@testing-library/react-native';
import { remote } from '../dev/host/remoteControl';
import { settle, topRouteName } from './deviceFlow';

export const sees = (text: string | RegExp): void => expect(screen.getByText(text)).toBeTruthy();
export const goBack = (): Promise<void> => settle(remote.pressBack);
export const letHappen = (label: string): Promise<void> => settle(() => remote.happen(label));

/** `road` says what takes the agent off each screen. */
export const walker =
  (road: Record<string, () => Promise<void>>) =>
  async (route: string): Promise<void> => {
    for (let from = topRouteName(); from !== route; from = topRouteName()) {
      // A route without an entry does nothing here, so the check below throws instead of looping
      // forever.
      await road[from ?? '']?.();
      if (topRouteName() === from) throw new Error(`Stuck on ${from}`);
    }
  };
