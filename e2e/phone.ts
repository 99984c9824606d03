import { type Browser, chromium, type Page } from 'playwright-core';
import type { remote as RemoteControl } from '../dev/host/remoteControl';

type Remote = {
  [Name in keyof typeof RemoteControl]: (typeof RemoteControl)[Name] extends (
    ...args: infer Args
  ) => infer Answer
    ? (...args: Args) => Promise<Answer>
    : never;
};

export interface Phone {
  page: Page;
  /** The page's remote control: the same calls as in tests, each one awaited. */
  remote: Remote;
  see: (text: string | RegExp) => Promise<void>;
  /** Waits until the text is gone. */
  dontSee: (text: string | RegExp) => Promise<void>;
  /** Presses what a screen reader calls so, else the text itself. */
  press: (text: string | RegExp) => Promise<void>;
  /** Starts the app anew on the same phone. */
  restart: () => Promise<void>;
}

interface Start {
  launchPayload?: string;
  signedOut?: boolean;
}

let browser: Browser | undefined;
const faults: string[] = [];

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
});

afterAll(async () => {
  await browser?.close();
});

afterEach(() => {
  expect(faults.splice(0)).toEqual([]);
});

/** Opens the app on a fresh phone of 360 x 800. Errors in its console fail the journey. */
export const openPhone = async ({ launchPayload, signedOut }: Start = {}): Promise<Phone> => {
  if (!browser) throw new Error('The browser has not started');
  const context = await browser.newContext({ viewport: { width: 360, height: 800 } });
  const page = await context.newPage();
  page.setDefaultTimeout(10000);
  page.on('pageerror', (error) => faults.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    if (message.type() === 'error') faults.push(message.text());
  });
  const query = new URLSearchParams();
  if (launchPayload) query.set('payload', launchPayload);
  if (signedOut) query.set('signedOut', '1');
  const address = `${process.env.APP_URL}/phone.html?${query}`;
  await page.goto(address);

  const remote = new Proxy({} as Remote, {
    get:
      (_target, name: string) =>
      (...args: unknown[]) =>
        page.evaluate(
          ([method, values]) =>
            (globalThis as unknown as { remote: Record<string, (...all: unknown[]) => unknown> }).remote[
              method as string
            ]?.(...(values as unknown[])),
          [name, args] as const,
        ),
  });
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
  return {
    page,
    remote,
    see: (text) => visible(text).waitFor(),
    dontSee: (text) => visible(text).waitFor({ state: 'hidden' }),
    press: async (text) => {
      const labelled = page.getByLabel(text).filter({ visible: true }).or(visible(text)).first();
      await labelled.click();
    },
    restart: async () => {
      await page.reload();
    },
  };
};
