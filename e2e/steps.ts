import type { Phone } from './phone';

/** Steps that journeys of every topic share. */

export const SAMPLE_PASSCODE = '12345';

/** By its exact label, and not on a screen that lies beneath. */
export const shown = ({ page }: Phone, label: string | RegExp) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

/** Waits for the merchant's passcode to be asked for, enters it, and waits until it is accepted. */
export async function enterPasscode(phone: Phone): Promise<void> {
  await phone.see('Enter Passcode');
  for (const [box, digit] of [...SAMPLE_PASSCODE].entries()) {
    await shown(phone, `Passcode digit ${box + 1}`).fill(digit);
  }
  await phone.press(/^SUBMIT$/);
  await phone.dontSee('Enter Passcode');
}

/** Waits for the scanner and shows it a code of the sample backend. */
export async function showCode({ remote }: Phone, code: string): Promise<void> {
  await remote.scanCode(code);
}

/** Waits until the verification that the app starts has ended, which in the preview it does by itself. */
export async function untilVerified({ page }: Phone): Promise<void> {
  await page.waitForFunction("remote.calls('ZorvaneVerified.startKyc').length > 0 && !remote.isVerifying()");
}

/** From a store's task list to the steps of one task. */
export const goToTask = ({ page }: Phone, task: string) =>
  page
    .getByText(task)
    .last()
    .locator('xpath=following::*[@role="button"]')
    .filter({ hasText: /Go To\s+Task/ })
    .first()
    .click();

/** From the dashboard to a store's task, and into the flow that its step opens. */
export async function startTask(
  phone: Phone,
  store: string,
  task: string,
  stepButton: string,
): Promise<void> {
  await phone.press('Task Listing');
  await phone.press(store);
  await goToTask(phone, task);
  await phone.press(stepButton);
}

/** Waits until the app has sent a request, such as a long poll that the journey is about to end. */
export async function untilAsked({ page }: Phone, path: string): Promise<void> {
  await page.waitForFunction(
    (asked) =>
      (globalThis as unknown as { remote: { requests(path: string): unknown[] } }).remote.requests(asked)
        .length > 0,
    path,
  );
}

export async function tapEach({ press }: Phone, ...texts: string[]): Promise<void> {
  for (const text of texts) await press(new RegExp(`^${text}$`));
}

/** Presses the back key once for each text, which the screen beneath must show. */
export async function backThrough({ remote, see }: Phone, ...screens: string[]): Promise<void> {
  for (const text of screens) {
    await remote.pressBack();
    await see(text);
  }
}

/**
 * Scrolls the list under the pointer down, a gesture at a time, until it has loaded enough. Each begins with a step
 * back: at its end a browser's list doesn't move, and so learns of no gesture, as a phone's would.
 */
export async function scrollUntil(
  { page }: Pick<Phone, 'page'>,
  isDone: () => Promise<boolean>,
): Promise<void> {
  for (let gesture = 0; gesture < 30 && !(await isDone()); gesture += 1) {
    for (const distance of [-40, 1500]) {
      await page.mouse.wheel(0, distance);
      // Only a pause ends a gesture: see `withMomentum`. On a slow machine it merely takes more of them.
      await page.waitForTimeout(400);
    }
  }
}

/** A map takes no tap before it has drawn what it was given and its camera stands still. */
export async function tapMap({ page }: Pick<Phone, 'page'>, x: number, y: number): Promise<void> {
  await page
    .locator('.maplibregl-map[aria-busy=false]')
    .filter({ visible: true })
    .waitFor({ timeout: 40000 });
  await page.mouse.click(x, y);
}
