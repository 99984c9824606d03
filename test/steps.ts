import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { remote } from '../dev/host/remoteControl';
import { navigationRef } from '../src/navigation/navigationRef';

/* The steps that any test takes. None of them waits in real time. */

type Name = string | RegExp;
type Shown = ReturnType<typeof screen.getByText>;

/** Long enough for a sheet to slide out and for a button to take the next press. */
const SETTLE_MS = 1100;

const areTimersFaked = (): boolean => 'clock' in setTimeout;

/** Moves the faked clock, for a test that is about a time. */
export const letTimePass = (ms: number): Promise<void> => act(() => jest.advanceTimersByTimeAsync(ms));

/** On real timers: a place in the event loop's queue. Unlike `settle`, several may run side by side. */
export const nextTurn = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));

/**
 * Does something to the app, if given, and lets it settle: a good second passes on faked timers, a turn of the event
 * loop on real ones.
 */
export async function settle(action: () => unknown = () => {}): Promise<void> {
  await act(async () => void action());
  if (areTimersFaked()) await letTimePass(SETTLE_MS);
  else await act(nextTurn);
}

/** Presses what the agent reads as this text, and waits only for what follows at once. */
export const press = (text: Name): Promise<void> => act(async () => fireEvent.press(screen.getByText(text)));

/** For `tap`: one of several that are labelled so, else of those that read so. The last is at -1. */
export function nth(name: Name, place: number): Shown {
  const labelled = screen.queryAllByLabelText(name);
  const shown = (labelled.length > 0 ? labelled : screen.getAllByText(name)).at(place);
  if (!shown) throw new Error(`No ${name} at place ${place}`);
  return shown;
}

function find(target: Name | Shown): Shown {
  if (typeof target !== 'string' && !(target instanceof RegExp)) return target;
  return screen.queryByText(target) ?? screen.queryByLabelText(target) ?? screen.getByText(target);
}

/** Presses each in turn and lets the app settle. A name is the one such text on the screen, else the one such label. */
export async function tap(...targets: (Name | Shown)[]): Promise<void> {
  for (const target of targets) await settle(() => fireEvent.press(find(target)));
}

export const tapLabel = (label: Name): Promise<void> => tap(screen.getByLabelText(label));

/** The phone's back key. An open dialog takes it, also one that does nothing with it. */
export const pressBack = (): Promise<void> =>
  settle(() => {
    const dialog = screen.UNSAFE_queryAllByType(Modal).findLast(({ props }) => props.visible !== false);
    if (dialog) dialog.props.onRequestClose?.();
    else remote.pressBack();
  });

export function topRoute(): { name: string; params: unknown } | undefined {
  const top = navigationRef.current?.getRootState()?.routes.at(-1);
  return top && { name: top.name, params: top.params };
}

export const topRouteName = (): string | undefined => topRoute()?.name;
