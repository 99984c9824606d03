import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { NavigationHelper } from '../../src/routing/NavigationHelper';
import { happen } from '../deviceFlow';
import { settle } from '../steps';
import type { Move } from './Road';

/* The moves that roads are written in. */

/** Presses what a screen reader calls so, else the text itself; of several, the last. */
export const taps =
  (...texts: (string | RegExp)[]): Move =>
  async () => {
    for (const text of texts) {
      const target = screen.queryAllByLabelText(text).at(-1) ?? screen.getAllByText(text).at(-1);
      await settle(() => target && fireEvent.press(target));
    }
  };

/** Unless it is ticked already. */
export const ticks =
  (name: string | RegExp): Move =>
  async () => {
    const box = screen.queryByRole('checkbox', { name, checked: false });
    if (box) await settle(() => fireEvent.press(box));
  };

/** Types into the entry with this label or placeholder. */
export const types =
  (entry: string | RegExp, text: string): Move =>
  () => {
    const target = screen.queryAllByLabelText(entry).at(-1) ?? screen.getByPlaceholderText(entry);
    return settle(() => fireEvent.changeText(target, text));
  };

export const scans =
  (code: string): Move =>
  () =>
    settle(() => remote.scanCode(code));

export const happens =
  (event: string): Move =>
  () =>
    happen(event);

/** Goes straight to a screen, as the app's own navigation would. */
export const opens =
  (route: string, params: () => object = () => ({})): Move =>
  () =>
    settle(() => NavigationHelper.navigate(route, params()));
