import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../dev/host/remoteControl';
import { pressBack, settle, tap, topRouteName } from './steps';

/* Walks a device flow over the app's own routes. The test runs on fake timers. */

/** Opens the scanner with a button and shows it a code of the sample backend. */
export async function scanWith(button: string, code: string): Promise<void> {
  await tap(button);
  await settle(() => remote.scanCode(code));
}

export const typeMerchantCode = (otp: string): Promise<void> =>
  act(async () => fireEvent.changeText(screen.getByLabelText('OTP'), otp));

/** Follows a road, which says what takes the agent off each screen, until that route is on top. */
export async function walkTo(road: Record<string, () => Promise<void>>, route: string): Promise<void> {
  for (let from = topRouteName(); from !== route; from = topRouteName()) {
    await road[from ?? '']?.();
    if (topRouteName() === from) throw new Error(`Stuck on ${from}`);
  }
}

/** Takes the photo of a pickup's slot, such as "device front photo". */
export const takePhoto = (slot: string): Promise<void> =>
  settle(() => fireEvent.press(screen.getByLabelText(`Add ${slot}`)));

export const sees = (text: string | RegExp) => expect(screen.getByText(text)).toBeTruthy();
export const lastEvent = (name: string) => remote.events(name).at(-1)?.data;
export const happen = (label: string) => settle(() => remote.happen(label));
export const closeSheet = () => settle(() => fireEvent.press(screen.getByLabelText('Close')));

/** A step that refuses the back key then asks whether to leave. */
export async function pressBackTwice(): Promise<void> {
  await pressBack();
  await pressBack();
}
